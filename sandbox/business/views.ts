import { chance } from '../format.ts'
import { lastSeeded } from './own.ts'

/** Days that the statistics look back. */
export const span = 90

/** How often travellers opened an experience, day by day, today last. Nobody has found a new one yet. */
export const viewsOf = (experience_id: number) =>
  Array.from({ length: span }, (_, i) =>
    experience_id > lastSeeded ? 0 : Math.floor(4 + 26 * chance(experience_id * span + i)),
  )

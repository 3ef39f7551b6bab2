import type { Offer } from '../experiences.ts'
import { chance } from '../format.ts'
import { lastSeeded } from './own.ts'

/** Days that the statistics look back. */
export const span = 90

/** How often travellers opened an experience, day by day, today last. Nobody has found a draft or a new one. */
export const viewsOf = ({ experience_id, status }: Pick<Offer, 'experience_id' | 'status'>) =>
  Array.from({ length: span }, (_, i) =>
    status === 'Draft' || experience_id > lastSeeded
      ? 0
      : Math.floor(4 + 26 * chance(experience_id * span + i)),
  )

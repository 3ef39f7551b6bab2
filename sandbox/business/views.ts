import { chance } from '../format.ts'

/** Days that the statistics look back. */
export const span = 90

/** How often travellers opened an experience, day by day, today last. */
export const viewsOf = (experience_id: number) =>
  Array.from({ length: span }, (_, i) => Math.floor(4 + 26 * chance(experience_id * span + i)))

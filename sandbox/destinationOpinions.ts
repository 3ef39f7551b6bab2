import type { Place } from './destinations.ts'
import { chance } from './format.ts'

/** What travellers think of a place. */
export function opinionOf({ place_id, fame = 1 }: Place) {
  const total_review = Math.floor(chance(place_id * 7) * [9, 40, 96][fame - 1]!) + (fame - 1) * 12
  const rating = 3.9 + (fame - 1) * 0.2 + chance(place_id * 5) * 0.7
  return { average_rating_value: total_review ? Math.round(rating * 10) / 10 : 0, total_review }
}

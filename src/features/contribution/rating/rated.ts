import type { GivenRating } from '../records'

/** The stars in the order in which they were first given. */
export const rated = (given: GivenRating[], { rating_id, rating_value }: GivenRating) =>
  given.some((each) => each.rating_id === rating_id)
    ? given.map((each) => (each.rating_id === rating_id ? { rating_id, rating_value } : each))
    : [...given, { rating_id, rating_value }]

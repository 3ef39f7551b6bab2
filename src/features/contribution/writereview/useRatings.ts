import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import type { GivenRating } from '../records'
import { writereview } from './actions'

/** Adds the stars for a question, or changes them without changing the order. */
const withStars = (given: GivenRating[], { rating_id, rating_value }: GivenRating) =>
  given.some((each) => each.rating_id === rating_id)
    ? given.map((each) => (each.rating_id === rating_id ? { rating_id, rating_value } : each))
    : [...given, { rating_id, rating_value }]

/** The questions that a place is rated by, and the stars given so far. */
export function useRatings() {
  const dispatch = useDispatch()
  const [ratings, setRatings] = useState<GivenRating[]>([])
  const categories = useSelector(selectors.getAllRating)
  const ask = () => void dispatch(writereview.listRating())
  const load = useLoadState((root) => root.writereview.statusListRating, ask)
  useDidMount(ask)

  const starsFor = (id: number) => ratings.find(({ rating_id }) => rating_id === id)?.rating_value ?? 0
  return {
    ratings,
    /** Every question has its stars. */
    isComplete: categories.length > 0 && categories.every(({ rating_id }) => starsFor(rating_id)),
    questions: {
      categories,
      load: { ...load, isLoaded: categories.length > 0 || load.isLoaded },
      starsFor,
      rate: (rating_id: number, rating_value: number) =>
        setRatings(withStars(ratings, { rating_id, rating_value })),
    },
  }
}

export type Questions = ReturnType<typeof useRatings>['questions']

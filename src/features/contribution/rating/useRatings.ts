import { useDispatch, useSelector } from 'react-redux'
import { replayed } from '@/state/chain'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import type { GivenRating } from '../records'
import { writereview } from '../writereview/actions'

/** The stars in the order in which they were first given. */
const rated = (given: GivenRating[], { rating_id, rating_value }: GivenRating) =>
  given.some((each) => each.rating_id === rating_id)
    ? given.map((each) => (each.rating_id === rating_id ? { rating_id, rating_value } : each))
    : [...given, { rating_id, rating_value }]

/** The questions that a place is rated by, and the stars given so far, which the draft keeps. */
export function useRatings(given: GivenRating[], change: (given: GivenRating[]) => void) {
  const dispatch = useDispatch()
  const categories = useSelector(selectors.getAllRating)
  const ask = () => dispatch(replayed(writereview.listRating()))
  const load = useLoadState((root) => root.writereview.statusListRating, ask)
  // Questions that are there already need not hurry.
  useDidMount(() => void (categories.length ? dispatch(writereview.listRating()) : ask()))

  const starsFor = (id: number) => given.find(({ rating_id }) => rating_id === id)?.rating_value ?? 0
  const isLoaded = categories.length > 0 || load.isLoaded
  return {
    /** Every question has its stars. */
    isComplete: isLoaded && categories.every(({ rating_id }) => starsFor(rating_id)),
    questions: {
      categories,
      load: { ...load, isLoaded },
      starsFor,
      rate: (rating_id: number, rating_value: number) => change(rated(given, { rating_id, rating_value })),
    },
  }
}

export type Questions = ReturnType<typeof useRatings>['questions']

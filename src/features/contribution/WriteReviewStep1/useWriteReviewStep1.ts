import { useEffect, useLayoutEffect, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { replayed } from '@/state/chain'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useDidMount } from '@/utilities/hooks'
import { usePlaceInFront } from '../rating/usePlaceInFront'
import { writereview } from '../writereview/actions'
import { draftOf, initial } from '../writereview/slice'
import { useDraftMedia } from '../writereview/useDraftMedia'

export function useWriteReviewStep1() {
  const dispatch = useDispatch()
  const level = useSelector(selectors.selectedCrowdLevel)
  const [amenities, setAmenities] = useState<number[]>([])
  const { getState } = useStore<RootState>()
  const [before] = useState(() => draftOf(getState().writereview))
  const media = useDraftMedia()
  usePlaceInFront()
  // Before the parts of the screen ask for what they offer.
  useLayoutEffect(() => void dispatch(writereview.clearReview(initial)), [])
  // A link may have led here from the review of another place, which is there again after this one.
  useEffect(() => () => void dispatch(writereview.clearReview(before)), [])
  // For the second step, also when another review was written a moment ago.
  useDidMount(() => void dispatch(replayed(writereview.listRating())))

  function onNext() {
    dispatch(writereview.setReviewAmenities({ amenities }))
    service.push(name.RATING)
  }
  return { media, level, amenities, setAmenities, onNext }
}

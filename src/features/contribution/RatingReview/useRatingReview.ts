import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { detailDestination } from '../destination/actions'
import { place } from '../place/actions'
import { endSteps } from '../place/endSteps'
import { useStep } from '../place/useStep'
import { rated } from '../rating/rated'
import { useRatings } from '../rating/useRatings'
import { useReviewRoad } from '../rating/useReviewRoad'
import type { SimilarPlace } from '../records'
import { writereview } from '../writereview/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    /** With "similar" it is a review of that place, which is known already. */
    [name.RATING_AND_REVIEW]: { screen?: 'similar'; data?: SimilarPlace }
  }
}

export function useRatingReview({ params }: ScreenProps<typeof name.RATING_AND_REVIEW>['route']) {
  const dispatch = useDispatch()
  const known = params?.screen === 'similar' ? params.data : undefined
  // What was given before the traveller went a step back.
  const draft = useSelector(selectors.getPlaceStep2)
  const [images, setImages] = useState<PickedMedia[]>(draft.images ?? [])
  const [isCrowded, setCrowded] = useState(draft.crowdLevel && draft.crowdLevel === '1')
  const [chse, setChse] = useState(draft.chse ?? [])
  const [reviewText, setText] = useState(draft.reviewText ?? '')
  const [given, setGiven] = useState(draft.allRating ?? [])
  const { questions, isComplete } = useRatings(given, (rating) => setGiven((all) => rated(all, rating)))
  const created = useSelector((root: RootState) => root.writereview.createdReview)
  useStep(2)
  useEffect(() => {
    const crowdLevel = isCrowded === undefined ? undefined : isCrowded ? '1' : '0'
    dispatch(place.setStep2({ data: { allRating: given, reviewText, crowdLevel, images, chse } }))
  }, [given, reviewText, isCrowded, images, chse])

  const { onSend, ...road } = useReviewRoad({
    created: created && created.place_id === known?.place_id ? created.review_id : undefined,
    create: (callbacks) =>
      writereview.createWriteReview({
        place_id: known!.place_id,
        crowdLevel: isCrowded ? 3 : 1,
        ratings: given,
        reviewText,
        amenities_id: chse,
        ...callbacks,
      }),
    upload: (reviewId, callbacks) =>
      writereview.uploadWriteReviewPhotosPlace({ reviewId, files: images, ...callbacks }),
    onSent: () => endSteps(() => service.navigate(name.THANK_YOU_REVIEW)),
  })

  function _onNext() {
    if (known) {
      // Reviews are about the place that is looked at.
      dispatch(detailDestination.setPlaceId({ place_id: known.place_id }))
      return onSend()
    }
    service.navigate(name.LIST_AMANITIES)
  }

  return {
    ...road,
    ...{ known, images, setImages, isCrowded, setCrowded, chse, setChse, reviewText, setText, questions },
    canGoOn:
      images.length > 0 && isCrowded !== undefined && chse.length > 0 && given.length > 0 && isComplete,
    _onNext,
  }
}

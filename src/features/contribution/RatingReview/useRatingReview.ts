import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { name, type ScreenProps } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import type { PickedMedia } from '../../../widgets'
import { detailDestination } from '../../destination/actions'
import { place, writereview } from '../actions'
import { useStep } from '../place/useStep'
import { useRatings } from '../rating/useRatings'
import { useReviewRoad } from '../rating/useReviewRoad'
import type { SimilarPlace } from '../records'

declare module '../../../navigation/name' {
  interface RouteParams {
    /** With "similar" it is a review of that place, which is known already. */
    [name.RATING_AND_REVIEW]: { screen?: 'similar'; data?: SimilarPlace }
  }
}

export function useRatingReview({ params }: ScreenProps<typeof name.RATING_AND_REVIEW>['route']) {
  const dispatch = useDispatch()
  const known = params?.screen === 'similar' ? params.data : undefined
  const [images, setImages] = useState<PickedMedia[]>([])
  const [isCrowded, setCrowded] = useState<boolean>()
  const [chse, setChse] = useState<number[]>([])
  const [reviewText, setText] = useState('')
  const { questions, given, isComplete } = useRatings()
  useStep(2)

  const { _onSend, ...road } = useReviewRoad({
    create: (callbacks) =>
      writereview.createWriteReview({
        crowdLevel: isCrowded ? 3 : 1,
        ratings: given,
        reviewText,
        amenities_id: chse,
        ...callbacks,
      }),
    upload: (reviewId, callbacks) =>
      writereview.uploadWriteReviewPhotosPlace({ reviewId, files: images, ...callbacks }),
    onSent: () => service.navigate(name.THANK_YOU_REVIEW),
  })

  function _onNext() {
    if (known) {
      // Reviews are about the place that is looked at.
      dispatch(detailDestination.setPlaceId({ place_id: known.place_id }))
      return _onSend()
    }
    const crowdLevel = isCrowded ? '1' : '0'
    dispatch(place.setStep2({ data: { allRating: given, reviewText, crowdLevel, images, chse } }))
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

import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { usePlaceInFront } from '../rating/usePlaceInFront'
import { useRatings } from '../rating/useRatings'
import { useReviewRoad } from '../rating/useReviewRoad'
import { writereview } from '../writereview/actions'

export function useWriteReviewStep2() {
  const dispatch = useDispatch()
  const text = useSelector(selectors.getReviewText)
  const crowdLevel = useSelector(selectors.selectedCrowdLevel)
  const medias = useSelector(selectors.getReviewPhotosVideos)
  const place_id = usePlaceInFront()
  const { reviewRatings: given, createdReview } = useSelector((root: RootState) => root.writereview)
  const { questions, isComplete } = useRatings(given, (rating) =>
    dispatch(writereview.setReviewRating(rating)),
  )
  const [hasTried, setTried] = useState(false)
  const successSheet = useRef<SheetHandle>(null)
  const { onSend, ...road } = useReviewRoad({
    created: createdReview?.review_id,
    create: (callbacks) =>
      writereview.createWriteReview({
        place_id,
        crowdLevel,
        ratings: questions.categories.flatMap(
          ({ rating_id }) => given.find((each) => each.rating_id === rating_id) ?? [],
        ),
        reviewText: text,
        ...callbacks,
      }),
    upload: (reviewId, callbacks) => writereview.uploadWriteReviewPhotos({ reviewId, medias, ...callbacks }),
    onSent: () => successSheet.current?._onOpen(),
  })

  return {
    ...road,
    questions,
    hasTried,
    text,
    setText: (typed: string) => dispatch(writereview.setReviewText({ text: typed })),
    onSend: () => (isComplete ? onSend() : setTried(true)),
    successSheet,
  }
}

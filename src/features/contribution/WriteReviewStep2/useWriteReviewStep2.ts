import { useState } from 'react'
import type { name, ScreenProps } from '@/navigation/name'
import { useRatings } from '../rating/useRatings'
import { writereview } from '../writereview/actions'
import { usePlaceReview } from '../writereview/usePlaceReview'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.RATING]: { place_id: number | string }
  }
}

export function useWriteReviewStep2({ params }: ScreenProps<typeof name.RATING>['route']) {
  const { place_id } = params
  const { create, ...review } = usePlaceReview(place_id)
  const { media, level, amenities, ratings, text } = review.written
  const { questions, isComplete } = useRatings(ratings, (next) => review.write({ ratings: next }))
  const [hasTried, setTried] = useState(false)

  function onSend() {
    if (!isComplete) return setTried(true)
    create(media, (callbacks) =>
      writereview.createWriteReview({
        place_id,
        crowdLevel: level,
        ratings: questions.categories.flatMap(
          ({ rating_id }) => ratings.find((each) => each.rating_id === rating_id) ?? [],
        ),
        reviewText: text,
        amenities_id: amenities,
        ...callbacks,
      }),
    )
  }
  return { ...review, questions, hasTried, onSend }
}

import { useDispatch } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { place } from '../place/actions'
import type { SimilarPlace } from '../records'
import { writereview } from '../writereview/actions'
import { useReview } from '../writereview/useReview'
import { ReviewForm } from './ReviewForm'

declare module '@/navigation/name' {
  interface RouteParams {
    /** With "similar" it is a review of that place, which is known already. */
    [name.RATING_AND_REVIEW]: { screen?: 'similar'; data?: SimilarPlace }
  }
}

/** The first review of a new place, or one more of a place that turned out to be known. */
export default function RatingReview({ route: { params } }: ScreenProps<typeof name.RATING_AND_REVIEW>) {
  return params?.screen === 'similar' && params.data ? <KnownPlace {...params.data} /> : <NewPlace />
}

/** It goes out with the next step. */
function NewPlace() {
  const dispatch = useDispatch()
  return (
    <ReviewForm
      onNext={(data) => {
        dispatch(place.setStep2({ data }))
        service.navigate(name.LIST_AMANITIES)
      }}
    />
  )
}

function KnownPlace(known: SimilarPlace) {
  const { place_id } = known
  const send = useReview(writereview.uploadWriteReviewPhotosPlace)
  return (
    <ReviewForm
      known={known}
      onNext={({ images, crowdLevel, allRating, reviewText, chse }) =>
        send({
          create: (callbacks) =>
            writereview.createWriteReview({
              ...{ place_id, reviewText },
              crowdLevel: crowdLevel === '1' ? 3 : 1,
              ratings: allRating,
              amenities_id: chse,
              ...callbacks,
            }),
          medias: images,
          onSent: () => service.dispatch(reset([name.THANK_YOU_REVIEW])),
        })
      }
    />
  )
}

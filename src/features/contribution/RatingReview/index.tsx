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
    /** With "similar" an existing place is reviewed, which is `data`; otherwise a new one. */
    [name.RATING_AND_REVIEW]: { screen?: 'similar'; data?: SimilarPlace }
  }
}

/** The first review of a new place, or a review of an existing one that was found while adding it. */
export default function RatingReview({ route: { params } }: ScreenProps<typeof name.RATING_AND_REVIEW>) {
  return params?.screen === 'similar' && params.data ? <KnownPlace {...params.data} /> : <NewPlace />
}

/** The review of a new place is sent with the place, at the end of the next step. */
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

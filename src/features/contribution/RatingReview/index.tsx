import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useDraft } from '@/widgets/drafts/useDraft'
import { MissingFiles } from '../drafts/MissingFiles'
import { useReview } from '../drafts/useReview'
import { closeSteps, useStep } from '../place/useStep'
import type { SimilarPlace } from '../records'
import { writereview } from '../writereview/actions'
import { reviewOf } from '../writereview/usePlaceReview'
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
  useStep(2)
  return <ReviewForm onNext={() => service.navigate(name.LIST_AMANITIES)} />
}

function KnownPlace(known: SimilarPlace) {
  const { place_id } = known
  useStep(2)
  const first = useDraft('new place', {})
  const { missing, create } = useReview(reviewOf(place_id), {
    upload: writereview.uploadWriteReviewPhotosPlace,
    leave() {
      first.change()
      closeSteps()
    },
    thank: () => service.navigate(name.THANK_YOU_REVIEW),
  })
  if (missing) return <MissingFiles withVideo="gallery" {...missing} />
  return (
    <ReviewForm
      known={known}
      onNext={({ images, crowdLevel, allRating, reviewText, chse }) =>
        create(images, (callbacks) =>
          writereview.createWriteReview({
            ...{ place_id, reviewText },
            crowdLevel: crowdLevel === '1' ? 3 : 1,
            ratings: allRating,
            amenities_id: chse,
            ...callbacks,
          }),
        )
      }
    />
  )
}

import type { ReactNode } from 'react'
import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
  DestinationReviews,
} from '@/features/contribution/destination/records'
import type { PlaceId } from '@/features/contribution/destination/slice'
import { MomentPanel } from '@/features/contribution/moments/MomentPanel'
import { ReviewsPanel } from '@/features/contribution/review/ReviewsPanel'
import type { TextKey } from '@/i18n'
import type { LoadState } from '@/state/useLoadState'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { DetailsPanel } from './DetailsPanel'

interface TabProps {
  place_id: PlaceId
  place?: DestinationGeneral
  details?: DestinationDetails
  detailsLoad: LoadState
  highlight?: DestinationHighlight
  highlightLoad: LoadState
  reviews?: DestinationReviews
  reviewsLoad: LoadState
}

/** The tabs of a place, in their order; each is built anew when it is chosen. */
export const tabs: { name: TextKey; draw(props: TabProps): ReactNode }[] = [
  {
    name: 'highlight',
    draw: ({ place_id, highlight, highlightLoad }) =>
      highlight ? (
        <MomentPanel place_id={place_id} highlight={highlight} />
      ) : (
        <Loaded of={highlightLoad} placeholder={<Placeholder />} />
      ),
  },
  {
    name: 'details',
    draw: ({ place_id, place, details, detailsLoad }) =>
      details && place ? (
        <DetailsPanel place_id={place_id} details={details} isCertified={!!place.has_chse_certificate} />
      ) : (
        <Loaded of={detailsLoad} placeholder={<Placeholder />} />
      ),
  },
  {
    name: 'reviews',
    draw: ({ place_id, reviews, reviewsLoad }) => (
      <ReviewsPanel place_id={place_id} reviews={reviews} load={reviewsLoad} />
    ),
  },
]

const Placeholder = () => (
  <Shimmer>
    <Grey style="h-4 w-full rounded-1" />
    <Grey style="mt-3 h-4 w-full rounded-1" />
    <Grey style="mt-3 h-4 w-2/3 rounded-1" />
    <Grey style="mt-8 h-24 w-full rounded-4" />
    <Grey style="mt-8 h-32 w-full rounded-4" />
  </Shimmer>
)

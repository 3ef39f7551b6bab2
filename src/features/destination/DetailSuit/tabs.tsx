import type { ReactNode } from 'react'
import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
  DestinationReviews,
  PlaceId,
} from '@/features/contribution/destination/records'
import { MomentPanel } from '@/features/contribution/livemoment/MomentPanel'
import { ReviewsPanel } from '@/features/contribution/review/ReviewsPanel'
import type { TextKey } from '@/i18n'
import type { LoadState } from '@/state/useLoadState'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { DetailsPanel } from './DetailsPanel'

type Answer<Data> = LoadState & { data?: Data }

interface TabProps {
  place_id: PlaceId
  general: Answer<DestinationGeneral>
  details: Answer<DestinationDetails>
  highlight: Answer<DestinationHighlight>
  reviews: Answer<DestinationReviews>
}

/** The tabs of a place, in their order. Only the chosen one is rendered. */
export const tabs: { name: TextKey; draw(props: TabProps): ReactNode }[] = [
  {
    name: 'highlight',
    draw: ({ place_id, highlight }) => (
      <Loaded of={highlight} placeholder={<Placeholder />}>
        {highlight.data && <MomentPanel place_id={place_id} highlight={highlight.data} />}
      </Loaded>
    ),
  },
  {
    name: 'details',
    draw: ({ place_id, general, details }) => (
      <Loaded of={details} placeholder={<Placeholder />}>
        {details.data && (
          <DetailsPanel
            place_id={place_id}
            details={details.data}
            isCertified={!!general.data?.has_chse_certificate}
          />
        )}
      </Loaded>
    ),
  },
  {
    name: 'reviews',
    draw: ({ place_id, reviews }) => (
      <ReviewsPanel place_id={place_id} reviews={reviews.data} load={reviews} />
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

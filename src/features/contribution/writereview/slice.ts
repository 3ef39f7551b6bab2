import type { Status } from '@/state/slices'
import type { PickedMedia } from '@/utilities/media'
import type { GivenRating, RatingCategory, ReviewAmenity, ReviewPoint } from '../records'

export const initial = {
  message: '' as unknown,
  /** 0 while none is chosen, 1 uncrowded, 3 crowded. */
  selectedCrowdLevel: 0,
  reviewText: '',
  /** What is picked for the review or the tip that is being written. */
  reviewPhotosVideos: [] as PickedMedia[],
  /** Ids of the health measures that the traveller saw. */
  reviewAmenities: [] as number[],
  /** The stars given so far. */
  reviewRatings: [] as GivenRating[],
  /** A review that the server has, but not its files. */
  createdReview: undefined as { place_id: number | string; review_id: number } | undefined,
  listRating: [] as RatingCategory[],
  listReviewAmenities: [] as ReviewAmenity[],
  /** What a booked experience can be praised or blamed for. */
  pointReview: [] as ReviewPoint[],
  statusListRating: '' as Status,
  statusCreateWriteReview: '' as Status,
  statusUploadPhotosVideos: '' as Status,
  statusListReviewAmenities: '' as Status,
  statusListPointReview: '' as Status,
  statusCreateBookingReview: '' as Status,
}

/** What is written, without what the server offers for it. */
export function draftOf({ selectedCrowdLevel, reviewText, reviewPhotosVideos, ...slice }: typeof initial) {
  const { reviewAmenities, reviewRatings, createdReview } = slice
  return { selectedCrowdLevel, reviewText, reviewPhotosVideos, reviewAmenities, reviewRatings, createdReview }
}

declare module '@/state/slices' {
  interface Slices {
    writereview: typeof initial
  }
}

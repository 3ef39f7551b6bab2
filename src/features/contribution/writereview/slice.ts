import type { Status } from '@/state/slices'
import type { RatingCategory, ReviewAmenity, ReviewPoint } from '../records'

export const initial = {
  message: '' as unknown,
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

declare module '@/state/slices' {
  interface Slices {
    writereview: typeof initial
  }
}

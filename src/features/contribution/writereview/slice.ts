import type { Status } from '@/state/slices'
import type { RatingCategory, ReviewAmenity, ReviewPoint } from '../records'

export const initial = {
  message: '' as unknown,
  listRating: [] as RatingCategory[],
  listReviewAmenities: [] as ReviewAmenity[],
  /** The points that can be praised or criticised in a booked experience, such as "Friendliness". */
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

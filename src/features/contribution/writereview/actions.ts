import { feature } from '@/state/feature'
import { only } from '@/state/persistence'
import { selectors } from '@/state/selectors'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { appendMedia, compress, type PickedMedia } from '@/utilities/media'
import type { CreatedReview, GivenRating, RatingCategory, ReviewAmenity, ReviewPoint } from '../records'
import { initial } from './slice'

interface PlaceReview {
  place_id: number | string
  crowdLevel: number
  ratings: GivenRating[]
  reviewText: string
  amenities_id: number[]
}

interface ReviewFiles {
  reviewId: number
  medias: readonly PickedMedia[]
}

interface BookingReview {
  booking_id: number
  review: string
  media: PickedMedia[]
  /** Ids joined by ",". */
  point_id: string
  rating: number
}

const upload = {
  endpoint: 'UploadImageReview',
  status: 'statusUploadPhotosVideos',
  coversApp: true,
  addsOne: true,
} as const

const { creators, register } = feature({
  key: 'writereview',
  initial,
  stored: only('listRating'),
  rows: (request) => ({
    listRating: request<never, { rating: RatingCategory[] }>({
      type: types.WRITE_REVIEW_RATING_LIST,
      endpoint: 'GetListRating',
      status: 'statusListRating',
      timing: { latest: true },
      keep: ({ data }) => ({ listRating: data?.rating ?? [] }),
    }),
    listReviewAmenites: request<never, { chse: ReviewAmenity[] }>({
      type: types.GET_LIST_REVIEW_AMENITIES,
      endpoint: 'GetListAmenities',
      status: 'statusListReviewAmenities',
      timing: { latest: true },
      keep: ({ data }) => ({ listReviewAmenities: data?.chse ?? [] }),
    }),
    createWriteReview: request<PlaceReview, CreatedReview>({
      type: types.WRITE_REVIEW_CREATE,
      endpoint: 'CreateReview',
      status: 'statusCreateWriteReview',
      coversApp: true,
      addsOne: true,
      send: ({ place_id, ratings, reviewText, crowdLevel, amenities_id }, root) => ({
        place_id,
        responder: selectors.userID(root),
        rating: ratings,
        text: reviewText,
        crowd_level: crowdLevel,
        amenities_id,
      }),
    }),
    /** For a review of an existing place that was found while adding one: files are not compressed. */
    uploadWriteReviewPhotosPlace: request<ReviewFiles, CreatedReview>({
      ...upload,
      type: types.WRITE_REVIEW_UPLOAD_PHOTOS_VIDEOS_PLACE,
      outcome: types.WRITE_REVIEW_UPLOAD_PHOTOS_VIDEOS,
      async send({ reviewId, medias }) {
        const form = formOf({ review_id: reviewId })
        await appendMedia(form, 'file', medias)
        return form
      },
    }),
    uploadWriteReviewPhotos: request<ReviewFiles & { place_id: number | string }, CreatedReview>({
      ...upload,
      type: types.WRITE_REVIEW_UPLOAD_PHOTOS_VIDEOS,
      async send({ reviewId, medias, ...transfer }) {
        const form = formOf({ review_id: reviewId })
        await appendMedia(form, 'file', await compress(medias, transfer), reviewId)
        return form
      },
    }),

    listPointReview: request<{ experience_id: number }, ReviewPoint[]>({
      type: types.GET_POINT_REVIEW,
      endpoint: 'GetPointReview',
      status: 'statusListPointReview',
      timing: { latest: true },
      send: ({ experience_id }) => ({ experience_id }),
      keep: ({ data }) => ({ pointReview: data ?? [] }),
    }),
    createBookingReview: request<BookingReview>({
      type: types.CREATE_BOOKING_REVIEW,
      endpoint: 'CreateReviewBooking',
      status: 'statusCreateBookingReview',
      coversApp: true,
      addsOne: true,
      async send({ booking_id, review, media, point_id, rating, ...transfer }) {
        const form = formOf({ booking_id, review })
        await appendMedia(form, 'media', await compress(media, transfer), booking_id)
        form.append('point_id', point_id)
        form.append('rating', String(rating))
        return form
      },
    }),
  }),
})

export const writereview = creators
export const registerWriteReview = register

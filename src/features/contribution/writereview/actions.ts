import { feature } from '@/state/feature'
import { only } from '@/state/persistence'
import { selectors } from '@/state/selectors'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { appendMedia, compress, type PickedMedia } from '@/utilities/media'
import { rated } from '../rating/rated'
import type { CreatedReview, GivenRating, RatingCategory, ReviewAmenity, ReviewPoint } from '../records'
import { initial } from './slice'

interface WrittenReview {
  place_id: number | string
  crowdLevel: number
  ratings: GivenRating[]
  reviewText: string
  /** Those of the draft where they are missing. */
  amenities_id?: number[]
}

interface ReviewMedia {
  reviewId: number
  /** The draft's where they are missing. "Try Again" may come when the draft has gone. */
  medias?: PickedMedia[]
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
  cb: 'both',
  once: true,
  keep: () => ({ createdReview: undefined }),
} as const

/** A review that is changed after the server got it is sent as a new one: else the change would be lost. */
const changed = { createdReview: undefined }

const { creators, register } = feature({
  key: 'writereview',
  initial,
  stored: only('listRating'),
  handlers: {
    // What is written then is another review.
    [types.CLEAR_DATA_ADD_PLACE]: (slice) => ({ ...slice, createdReview: undefined }),
    [types.WRITE_REVIEW_PHOTOS_VIDEOS]: (slice, { obj }: { obj: PickedMedia }) => ({
      ...slice,
      reviewPhotosVideos: [...slice.reviewPhotosVideos, obj],
    }),
    [types.WRITE_REVIEW_PHOTOS_VIDEOS_DELETE]: (slice, { filePath }: { filePath: PickedMedia }) => ({
      ...slice,
      reviewPhotosVideos: slice.reviewPhotosVideos.filter((each) => each !== filePath),
    }),
  },
  rows: (request, setter) => ({
    setCrowdLevel: setter<{ level: number }>(types.WRITE_REVIEW_CROWD_LEVEL, (_, { level }) => ({
      ...changed,
      selectedCrowdLevel: level,
    })),
    setReviewText: setter<{ text: string }>(types.WRITE_REVIEW_TEXT, (_, { text }) => ({
      ...changed,
      reviewText: text,
    })),
    setReviewRating: setter<GivenRating>(types.WRITE_REVIEW_RATINGS, ({ reviewRatings }, given) => ({
      ...changed,
      reviewRatings: rated(reviewRatings, given),
    })),
    setReviewAmenities: setter<{ amenities: number[] }>(types.WRITE_REVIEW_AMENITIES, (_, { amenities }) => ({
      reviewAmenities: amenities,
    })),
    clearReviewPhotosVideos: setter(types.WRITE_REVIEW_PHOTOS_VIDEOS_CLEAR, () => ({
      reviewPhotosVideos: [],
    })),
    /** Begins with nothing, or goes on with an earlier draft. */
    clearReview: setter<Partial<typeof initial>>(types.WRITE_REVIEW_CLEAR, (_, next) => next),

    listRating: request<never, { rating: RatingCategory[] }>({
      type: types.WRITE_REVIEW_RATING_LIST,
      endpoint: 'GetListRating',
      status: 'statusListRating',
      timing: { debounce: 200, latest: true, throttle: 6000 },
      keep: ({ data }) => ({ listRating: data?.rating ?? [] }),
    }),
    listReviewAmenites: request<never, { chse: ReviewAmenity[] }>({
      type: types.GET_LIST_REVIEW_AMENITIES,
      endpoint: 'GetListAmenities',
      status: 'statusListReviewAmenities',
      timing: { latest: true },
      keep: ({ data }) => ({ listReviewAmenities: data?.chse ?? [] }),
    }),
    createWriteReview: request<WrittenReview, CreatedReview>({
      type: types.WRITE_REVIEW_CREATE,
      endpoint: 'CreateReview',
      status: 'statusCreateWriteReview',
      cb: 'both',
      once: true,
      send: ({ place_id, ratings, reviewText, crowdLevel, amenities_id }, root) => ({
        place_id,
        responder: selectors.userID(root),
        rating: ratings,
        text: reviewText,
        crowd_level: crowdLevel,
        amenities_id: amenities_id ?? root.writereview.reviewAmenities,
      }),
      keep: ({ data }, _, { place_id }) =>
        data?.review.status === 'Published'
          ? { createdReview: { place_id, review_id: data.review.review_id } }
          : {},
    }),
    /** Those of a place that was found while another one was to be added: they go as they are. */
    uploadWriteReviewPhotosPlace: request<{ reviewId: number; files: PickedMedia[] }, CreatedReview>({
      ...upload,
      type: types.WRITE_REVIEW_UPLOAD_PHOTOS_VIDEOS_PLACE,
      outcome: types.WRITE_REVIEW_UPLOAD_PHOTOS_VIDEOS,
      async send({ reviewId, files }) {
        const form = formOf({ review_id: reviewId })
        await appendMedia(form, 'file', files)
        return form
      },
    }),
    uploadWriteReviewPhotos: request<ReviewMedia, CreatedReview>({
      ...upload,
      type: types.WRITE_REVIEW_UPLOAD_PHOTOS_VIDEOS,
      timing: { debounce: 500, latest: true },
      async send({ reviewId, medias, ...transfer }, root) {
        const form = formOf({ review_id: reviewId })
        await appendMedia(
          form,
          'file',
          await compress(medias ?? root.writereview.reviewPhotosVideos, transfer),
          reviewId,
        )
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
      once: true,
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

/** These two carry their field beside the type. */
const media = {
  setReviewPhotosVideos: (entry: { obj: PickedMedia }) => ({
    type: types.WRITE_REVIEW_PHOTOS_VIDEOS,
    ...entry,
  }),
  deleteReviewPhotosVideos: (entry: { filePath: PickedMedia }) => ({
    type: types.WRITE_REVIEW_PHOTOS_VIDEOS_DELETE,
    ...entry,
  }),
}

export const writereview = { ...creators, ...media }
export const registerWriteReview = register

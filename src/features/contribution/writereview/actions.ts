import { feature } from '../../../state/feature'
import type { Status } from '../../../state/slices'
import { types } from '../../../state/types'
import { formOf } from '../../../utilities/forms'
import { appendMedia, compress, type PickedMedia } from '../../../utilities/media'
import type { ReviewPoint } from '../records'

const initial = {
  message: '' as unknown,
  /** What a booked experience can be praised or blamed for. */
  pointReview: [] as ReviewPoint[],
  statusListPointReview: '' as Status,
  statusCreateBookingReview: '' as Status,
}

declare module '../../../state/slices' {
  interface Slices {
    writereview: typeof initial
  }
}

export interface BookingReview {
  booking_id: number
  review: string
  media: PickedMedia[]
  /** Ids joined by ",". */
  point_id: string
  rating: number
}

const { creators, register } = feature({
  key: 'writereview',
  initial,
  rows: (request) => ({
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
      async send({ booking_id, review, media, point_id, rating, signal }) {
        const form = formOf({ booking_id, review })
        await appendMedia(form, 'media', await compress(media, signal), booking_id)
        form.append('point_id', point_id)
        form.append('rating', String(rating))
        return form
      },
    }),
  }),
})

export const writereview = creators
export const writereviewSlice = register()

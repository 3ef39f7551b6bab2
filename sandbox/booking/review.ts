import { on } from '../api.ts'
import { addReview } from '../experience/reviews.ts'
import { timeOf } from '../experience/slots.ts'
import { say, typedText } from '../format.ts'
import { refuse } from '../refusal.ts'
import { points } from '../seed/reviews.ts'
import { keepMedia } from '../uploads.ts'
import { findOwn, offerOf } from './bookings.ts'

on('GetPointReview', 'member', ({ lang }) =>
  points.map((name, i) => ({ point_id: i + 1, name: say(lang, name) })),
)

interface ReviewForm {
  booking_id: string
  review?: string
  media: File | File[]
  /** "3,7" */
  point_id: string
  rating: string
}

on<ReviewForm>('CreateReviewBooking', 'member', ({ data, user, lang }) => {
  const booking = findOwn(user, data.booking_id, lang)
  if (booking.status !== 'completed' || booking.is_reviewed)
    refuse(say(lang, ['This booking cannot be reviewed', 'Pesanan ini tidak bisa diulas']))
  const rating = Number(data.rating)
  const chosen = data.point_id.split(',').map((id) => Number(id) - 1)
  if (!(rating >= 1 && rating <= 5) || !chosen.every((index) => points[index]))
    refuse(say(lang, ['Please rate this experience', 'Beri rating untuk experience ini']))
  const offer = offerOf(booking)
  addReview(offer, user, {
    rating,
    slot: timeOf(offer, booking.slot_id).open_time,
    text: typedText(data.review),
    points: chosen,
    files: keepMedia(data.media),
  })
  booking.is_reviewed = true
})

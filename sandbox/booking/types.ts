import type { BookingStatus } from '../../src/features/booking/records.ts'
import type { TicketType } from '../../src/features/experience/records.ts'
import type { Words } from '../format.ts'

export interface Party {
  kind: TicketType
  adults: number
  children: number
}

/** Whole rupiah. */
export interface Price {
  items: { name: Words; amount: number; rule_id?: number }[]
  /** What the tickets cost. */
  subtotal: number
  /** For each guest, and for moving a booking. */
  fee: number
  moveFee: number
  coupon: string
  discount: number
  /** What the marketplace pays of that. */
  gift: number
  /** The value of the tickets that these ones replace. */
  carried: number
  balance: number
  bill: number
}

export interface Booking extends Party {
  booking_id: number
  /** Some customers have no account here. */
  user_id?: number
  customer: { name: string; avatar: string; phone_number: string; email: string }
  experience_id: number
  slot_id: number
  /** "YYYY-MM-DD" */
  date: string
  price: Price
  payment_code: string
  created: number
  deadline: number
  /** "moved": a booking for another day has taken its place. */
  status: Exclude<BookingStatus, 'new'> | 'completed' | 'moved'
  /** Opens its payment page, for whoever has it. */
  token: string
  old_booking_id?: number
  /** Given up before it was paid. */
  isUnpaid?: boolean
  /** Its organizer has got the money. */
  isPaidOut?: boolean
  /** Of its organizer, or of its guest. */
  reason?: string
  cancel_reason?: string
  /** The link of the online meeting, or the place to meet if it is not the usual one. */
  location?: string
  is_reviewed?: boolean
  complain_id?: number
}

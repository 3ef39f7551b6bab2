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
  /** `fee` is for the number of guests, `moveFee` for moving a booking to another day. */
  fee: number
  moveFee: number
  coupon: string
  discount: number
  /** The part of the discount that the marketplace pays. */
  paidByMarketplace: number
  /** What the tickets that these ones replace were worth. */
  oldTicketValue: number
  balance: number
  bill: number
}

export interface Booking extends Party {
  booking_id: number
  /** Missing for customers without an account. */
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
  /** Whoever has it can open the payment page of the booking. */
  token: string
  old_booking_id?: number
  /** Cancelled before it was paid. */
  isUnpaid?: boolean
  /** Its organizer has got the money. */
  isPaidOut?: boolean
  /** Why it was cancelled; `cancel_reason` comes from the traveller. */
  organizerReason?: string
  cancel_reason?: string
  /** The link of the online meeting, or the place to meet if it is not the usual one. */
  location?: string
  is_reviewed?: boolean
  complain_id?: number
}

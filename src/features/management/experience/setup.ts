/** A time of a weekday, 0 for Sunday. Only the clock of its two points in time counts. */
export interface SlotTime {
  day: number
  open_time: Date
  close_time: Date
  /** Its number within the day, from 1. */
  slot: number
  /** The most guests, as it is typed. */
  quota: string
  /** What the editor shows beside it. */
  price?: number | string
}

export interface OpenDay {
  id: number
  slot: SlotTime[]
}

/** When an experience can be booked. The deadlines are ids of their options, empty until one is chosen. */
export interface BookingSlotSetup {
  listOpenDays: OpenDay[]
  limit_time: string
  limit_confirm_time: string
}

/** One row of a deadline's choice: what the server knows, such as "12 hours", and its name for people. */
export interface DeadlineOption {
  id: string
  name: string
}

/** The price of one guest in a group of that size, all as it is typed. */
export interface PriceTier {
  from: string
  to: string
  price: string
  /** Only of a stored experience. */
  tier_price_id?: number
}

/** Ticket prices as they are typed, with their thousands grouped. */
export interface PriceSetup {
  reguler_price_adult: string
  reguler_price_child: string
  group_price: PriceTier[]
  private_group_price: PriceTier[]
  /** Absent until a stored experience's prices have been looked at. */
  allow_private_group?: boolean
}

/** Until when how much is paid back. */
export interface RefundTier {
  limit: string
  percent: string
}

/** Who may come, and what happens when they don't. */
export interface TermsSetup {
  minimum_age: string
  maximum_age: string
  special_requirements: string
  use_cancellation_policy: 0 | 1
  cancellation_time_limit: string
  cancellation_terms: RefundTier[]
  /** The id of its option; "other" stands for the days that `rescheduleLimitName` tells. */
  max_reschedule_time: string | 0
  reschedule_fee: string | 0
  reschedule_policy: 0 | 1
  rescheduleLimitName: string
  activeValueRescheduleLimit?: string
}

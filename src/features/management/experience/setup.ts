/** A slot on a weekday; `day` is 0 for Sunday. Of `open_time` and `close_time` only the clock time counts. */
export interface SlotTime {
  day: number
  open_time: Date
  close_time: Date
  /** Its number within the day, from 1. */
  slot: number
  /** The most guests, as it is typed. */
  quota: string
  /** The price that the editor shows beside the slot. */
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

/** An option for a deadline: `id` is the server's text, such as "12 hours", and `name` the one for people. */
export interface DeadlineOption {
  id: string
  name: string
}

/** The price for groups of `from` to `to` guests, all as typed. */
export interface PriceTier {
  from: string
  to: string
  price: string
  /** Set only in a stored experience. */
  tier_price_id?: number
}

/** Ticket prices as they are typed, with their thousands grouped. */
export interface PriceSetup {
  reguler_price_adult: string
  reguler_price_child: string
  group_price: PriceTier[]
  private_group_price: PriceTier[]
  /** Absent for a stored experience until its prices have been saved in the price screen. */
  allow_private_group?: boolean
}

/** The refund for guests who cancel before the limit. */
export interface RefundTier {
  limit: string
  percent: string
}

/** Who may come to an experience, and its rules for cancelling and rescheduling. */
export interface TermsSetup {
  minimum_age: string
  maximum_age: string
  special_requirements: string
  use_cancellation_policy: 0 | 1
  cancellation_time_limit: string
  cancellation_terms: RefundTier[]
  /** The id of the chosen option; "other" stands for the number of days in `rescheduleLimitName`. */
  max_reschedule_time: string | 0
  reschedule_fee: string | 0
  reschedule_policy: 0 | 1
  rescheduleLimitName: string
  activeValueRescheduleLimit?: string
}

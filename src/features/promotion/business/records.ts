import type { Page } from '@/api/reply'

export type PromoStatus = 'Active' | 'Inactive'
export type DiscountType = 'Fixed' | 'Percent'

/** What the server sends as `to_date` when a promotion has no end. */
export const notSet = 'Not Set'

/** What discounts and vouchers have in common. */
interface Promo {
  rule_id: number
  name: string
  status: PromoStatus
  discount_type: DiscountType
  /** Rupiah, or the percentage. */
  discount_amount: number
  from_date: string
  /** "Not Set" or empty when there is no end. */
  to_date: string
  time_used: number
}

export interface PromoExperience {
  experience_id: number
  name: string
  /** Key of a stored picture. */
  thumbnail: string
}

/** A price cut on one experience, as the business's list shows it. */
export interface DirectDiscount extends Promo {
  experience: PromoExperience
  discount_amount_format: string
  maximum_discount_format: string
}

type Flag = 0 | 1

/** What the editor reads of a discount. */
export interface DirectDiscountDetail extends Promo {
  maximum_discount: number
  for_all_day_slot: Flag
  for_all_day_ticket_slot: Flag
  slot_individu: { slot_id: number; adult: Flag; child: Flag }[]
  slot_group: number[]
  slot_private_group: number[]
}

/** A business's voucher, as its list shows it. */
export interface PromoVoucher extends Promo {
  coupon_code: string
  uses_limit: number
  maximum_discount_format: string
}

/** All of a voucher, for its editor and its terms. */
export interface PromoVoucherDetail extends PromoVoucher {
  /** 0 for none. */
  maximum_discount: number
  /** 0 for none. */
  minimum_purchase: number
  /** Empty when every payment method is accepted. */
  payment_method: { payment_code: string; name: string }[]
}

/** A voucher as its editor sends it. */
export interface PromoVoucherForm {
  rule_id?: number
  name: string
  coupon_code: string
  uses_limit: number
  discount_type: DiscountType
  discount_amount: number | string
  minimum_purchase?: number
  /** The code of the one payment method that the voucher is limited to. */
  payment_method?: string
  from_date: Date | string
  /** Empty for no end. */
  to_date?: Date | string | null
  status: PromoStatus
  maximum_discount?: number
}

export interface PromoList<T> extends Page {
  list?: T[]
}

export type TicketKind = 'individu' | 'group' | 'private_group'

/** A time of day that guests can book. */
export interface PromoSlot {
  slot_id: number
  /** The slot's number within its day. */
  slot: number
  open_time: string
  close_time: string
  timezone: string
  /** Only for individual tickets. */
  price_adult_format?: string
  price_child_format?: string
  /** Only for group tickets. */
  tier_price?: { tier_price_id: number; from_qty: number; to_qty: number; price_format: string }[]
}

interface DayOfSlots {
  /** "0" for Sunday to "6" for Saturday. */
  day: string
  day_name: string
}

/** Every slot of an experience, as the server sends them. */
export interface PromoSlotList {
  is_child_available: boolean
  slots: {
    ticket_name: TicketKind
    /** The name of the kind, as it is shown. */
    ticket_type: string
    /** The server sends the slots either as `data` or as `slots`. */
    slot_per_day: (DayOfSlots & { data?: PromoSlot[]; slots?: PromoSlot[] })[]
  }[]
}

/** The slots of one weekday for one kind of ticket. */
export interface SlotDay extends DayOfSlots {
  ticket_type: string
  data: PromoSlot[]
}

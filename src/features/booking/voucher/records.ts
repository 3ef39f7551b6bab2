import type { Page } from '@/api/reply'

/** The voucher that an order uses: one of the traveller's own, or a code that was typed. */
export interface AppliedVoucher {
  /** Missing for a typed code. */
  coupon_id?: number
  name: string
  coupon_code: string
  /** "Fixed", "Percent", or "input_voucher" for a typed code. */
  discount_type?: string
  discount_amount_format: string
}

/** A voucher as travellers see it. Texts ending in `_format` are shown as they come. */
export interface Voucher extends AppliedVoucher {
  coupon_id: number
  discount_type: string
  /** The most that a percentage takes off. */
  maximum_discount_format: string
  /** 0 for none. */
  minimum_purchase: number
  minimum_purchase_format: string
  /** Empty if any method is accepted. */
  payment_method: { name: string }[]
  /** Empty if the voucher has no end date. */
  to_date: string
  /** Sent only when a single voucher is asked for. */
  description?: string
}

export interface VoucherList extends Page {
  list: Voucher[]
}

/** The vouchers that an order can use, and those that it can't. */
export interface BookingVouchers {
  valid_coupon: Voucher[]
  invalid_coupon: Voucher[]
}

/** What the server says of a typed code. */
export interface CheckedCode {
  is_valid: boolean
  coupon_code: string
  /** The discount on this order. */
  discount_format: string
  maximum_discount_format: string
}

/** The voucher that an order uses: one of the traveller's own, or a code that was typed. */
export interface AppliedVoucher {
  /** Only of the traveller's own. */
  coupon_id?: number
  name: string
  coupon_code: string
  discount_amount_format: string
}

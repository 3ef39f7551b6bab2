import type { PromoVoucherForm } from '../business/records'
import type { ChosenMethod } from '../SelectPaymentMethod'

export interface VoucherForm {
  name: string
  code: string
  quota?: number
  /** 0 for a fixed amount, 1 for a percentage. */
  type: 0 | 1
  amount?: number | string
  maximum?: number
  minimum?: number
  method?: ChosenMethod
  from_date?: Date
  /** Counts only while `hasEnd`. */
  to_date?: Date | null
  hasEnd: boolean
  isActive: boolean
}

/** The voucher as the server expects it; empty optional fields are left out. */
export const bodyOf = (form: VoucherForm): PromoVoucherForm => ({
  name: form.name,
  coupon_code: form.code,
  uses_limit: form.quota!,
  discount_type: form.type ? 'Percent' : 'Fixed',
  discount_amount: form.amount!,
  minimum_purchase: form.minimum || undefined,
  payment_method: form.method?.payment_code,
  from_date: form.from_date!,
  to_date: form.hasEnd ? form.to_date : '',
  status: form.isActive ? 'Active' : 'Inactive',
  maximum_discount: form.maximum || undefined,
})

import { voucherSlice } from '@/features/booking/voucher/actions'
import { feature, sendData, type With } from '@/state/feature'
import type { paginationLimit } from '@/state/heldList'
import type { Slice } from '@/state/slice'
import { types } from '@/state/types'
import type {
  DirectDiscount,
  DirectDiscountDetail,
  PromoList,
  PromoSlotList,
  PromoStatus,
  PromoVoucher,
  PromoVoucherDetail,
  PromoVoucherForm,
} from './records'

interface Rule {
  rule_id: number
}
type ListQuestion = With<{ page: number; limit: typeof paginationLimit; status: PromoStatus }>
type StatusChange = With<Rule & { status: PromoStatus }>

declare module '@/state/slices' {
  interface Slices {
    promo_merchant: Slices['voucher']
  }
}

const { creators, register } = feature({
  key: 'promo_merchant',
  initial: { message: '' as unknown },
  rows: (request) => {
    // The screens hold the lists, one for each status.
    const discounts = request<ListQuestion, PromoList<DirectDiscount>>({
      type: types.GET_DIRECT_DISCOUNT_LIST,
      endpoint: 'GetDirectDiscountList',
      send: sendData,
    })
    const vouchers = request<ListQuestion, PromoList<PromoVoucher>>({
      type: types.GET_PROMO_VOUCHER_LIST,
      endpoint: 'GetPromoVoucherList',
      send: sendData,
    })
    return {
      getDirectDiscountList: discounts,
      getDirectDiscountListMore: { ...discounts, type: types.GET_DIRECT_DISCOUNT_LIST_MORE },
      getPromoSlotList: request<
        With<{
          experience_id: number
          for_all_day_ticket_slot: '0'
          for_all_tickets: '0'
          for_all_day_slot: '0'
          ticket_name: string
        }>,
        PromoSlotList
      >({
        type: types.GET_PROMO_SLOT_LIST,
        endpoint: 'GetPromoSlotList',
        send: sendData,
      }),
      addDirectDiscount: request<With<FormData>>({
        type: types.ADD_DIRECT_DISCOUNT,
        endpoint: 'AddDirectDiscount',
        coversApp: true,
        addsOne: true,
        send: sendData,
      }),
      editDirectDiscount: request<With<FormData>>({
        type: types.EDIT_DIRECT_DISCOUNT,
        endpoint: 'EditDirectDiscount',
        coversApp: true,
        send: sendData,
      }),
      getDirectDiscountDetail: request<With<Rule>, DirectDiscountDetail>({
        type: types.GET_DIRECT_DISCOUNT_DETAIL,
        endpoint: 'GetDirectDiscountDetail',
        // The response fills the form, and would overwrite what is typed before it comes.
        coversApp: true,
        send: sendData,
      }),
      setDirectDiscountStatus: request<StatusChange>({
        type: types.SET_DIRECT_DISCOUNT_STATUS,
        endpoint: 'SetDiscountStatus',
        coversApp: true,
        cb: 'both',
        send: sendData,
      }),

      getPromoVoucherList: vouchers,
      getPromoVoucherListMore: { ...vouchers, type: types.GET_PROMO_VOUCHER_LIST_MORE },
      getPromoVoucherDetail: request<With<Rule>, PromoVoucherDetail>({
        type: types.GET_PROMO_VOUCHER_DETAIL,
        endpoint: 'GetPromoVoucherDetail',
        send: sendData,
      }),
      addPromoVoucher: request<With<PromoVoucherForm>, { rule: PromoVoucher }>({
        type: types.ADD_PROMO_VOUCHER,
        endpoint: 'AddPromoVoucher',
        coversApp: true,
        addsOne: true,
        send: sendData,
      }),
      editPromoVoucher: request<With<PromoVoucherForm & Rule>, { rule: PromoVoucher }>({
        type: types.EDIT_PROMO_VOUCHER,
        endpoint: 'EditPromoVoucher',
        coversApp: true,
        send: sendData,
      }),
      setPromoVoucherStatus: request<StatusChange>({
        type: types.SET_PROMO_VOUCHER_STATUS,
        endpoint: 'SetDiscountStatus',
        coversApp: true,
        cb: 'both',
        send: sendData,
      }),
      /** Its refusal is shown at the field, not in the error panel. */
      validatePromoVoucher: request<With<{ coupon_code: string }>>({
        type: types.VALIDATE_PROMO_VOUCHER,
        endpoint: 'ValidatePromoVoucher',
        cb: 'both',
        send: sendData,
      }),

      /** Deletes a discount or a voucher: both have a `rule_id`. */
      deletePromo: request<With<Rule>>({
        type: types.DELETE_PROMO,
        endpoint: 'DeletePromo',
        coversApp: true,
        send: sendData,
      }),
    }
  },
})

export const promoMerchant = creators

/** Requests for a business's promotions. The slice is built like that of vouchers, and nothing reads it. */
export const promoMerchantSlice: Slice<'promo_merchant'> = {
  ...voucherSlice,
  key: 'promo_merchant',
  units: register().units,
}

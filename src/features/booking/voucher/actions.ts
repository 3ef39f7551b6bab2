import type { name } from '@/navigation/name'
import { feature } from '@/state/feature'
import { paginationLimit as limit } from '@/state/heldList'
import { everything } from '@/state/persistence'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { PreviewRequest } from '../records'
import type { AppliedVoucher, BookingVouchers, CheckedCode, Voucher, VoucherList } from './records'

const initial = {
  message: '' as unknown,
  statusGetVoucherList: '' as Status,
  statusGetVoucherListMore: '' as Status,
  voucherList: { meta: { offset: 0, limit, totalItem: 0 }, data: [] as Voucher[] },
  statusGetVoucherDetail: '' as Status,
  voucherDetail: {} as Partial<Voucher>,
  /** The voucher of the order that is being confirmed. */
  selectedVoucher: null as AppliedVoucher | null,
  /** Marked in the list, and not applied yet. */
  selectedVoucherTemporary: null as AppliedVoucher | null,
}

declare module '@/state/slices' {
  interface Slices {
    voucher: typeof initial
  }
}

/** What decides which vouchers an order can use. */
interface VoucherQuestion {
  bussiness_id: number
  subtotal: number
  convenience_fee: number
  payment_code: string
}

/** The parameters of the screen that lists the vouchers for an order. */
export interface PromoParams {
  payload: VoucherQuestion
  /** The order, to ask for its price with the voucher. */
  dataParent: PreviewRequest
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.PROMO_LIST_BOOKING]: PromoParams
  }
}

const sendQuestion = ({ bussiness_id, subtotal, convenience_fee, payment_code }: VoucherQuestion) => ({
  bussiness_id,
  subtotal,
  convenience_fee,
  payment_code,
})

const listMeta = ({ total = 0 }: Partial<VoucherList> = {}) => ({ offset: 0, limit, totalItem: total })

const { creators, register } = feature({
  key: 'voucher',
  initial,
  stored: everything,
  keptOnStartAnew: ['selectedVoucher', 'selectedVoucherTemporary'],
  rows: (request, setter) => ({
    getVoucherList: request<never, VoucherList>({
      type: types.GET_VOUCHER_LIST,
      endpoint: 'GetVoucherList',
      status: 'statusGetVoucherList',
      cb: 'both',
      send: () => ({ page: 1, limit }),
      keep: ({ data }) => ({ voucherList: { meta: listMeta(data), data: data?.list ?? [] } }),
    }),
    /** Loads the page after the one that `voucherListCallback` names. */
    getVoucherListMore: request<
      { voucherListCallback: { meta: { page: number } }; bussiness_id?: number },
      VoucherList
    >({
      type: types.GET_VOUCHER_LIST_MORE,
      endpoint: 'GetVoucherList',
      status: 'statusGetVoucherListMore',
      cb: 'both',
      // A page of an older list must not be added to one that was loaded again.
      timing: { latest: true, cancelTypes: [types.GET_VOUCHER_LIST] },
      send: ({ voucherListCallback, bussiness_id }) => ({
        page: voucherListCallback.meta.page + 1,
        limit,
        bussiness_id,
      }),
      keep: ({ data }, { voucherList }) => ({
        voucherList: { meta: listMeta(data), data: [...voucherList.data, ...(data?.list ?? [])] },
      }),
    }),
    getVoucherListNoMore: setter(types.GET_VOUCHER_LIST_NO_MORE),
    getVoucherDetail: request<{ coupon_id?: number | string }, Voucher>({
      type: types.GET_VOUCHER_DETAIL,
      endpoint: 'GetVoucherDetail',
      status: 'statusGetVoucherDetail',
      cb: 'both',
      send: ({ coupon_id }) => ({ coupon_id }),
      keep: ({ data }) => ({ voucherDetail: data ?? {} }),
    }),
    getVoucherBookingList: request<VoucherQuestion, BookingVouchers>({
      type: types.GET_VOUCHER_BOOKING_LIST,
      endpoint: 'GetVoucherBookingList',
      cb: 'both',
      send: sendQuestion,
    }),
    voucherValidate: request<VoucherQuestion & { coupon_code: string }, CheckedCode>({
      type: types.VOUCHER_VALIDATE,
      endpoint: 'VoucherValidate',
      cb: 'both',
      coversApp: true,
      send: ({ coupon_code, ...question }) => ({ coupon_code, ...sendQuestion(question) }),
    }),
    setSelectedVoucher: setter<AppliedVoucher | null>(types.SET_SELECTED_VOUCHER, (_, selectedVoucher) => ({
      selectedVoucher,
    })),
    setSelectedVoucherTemporary: setter<AppliedVoucher | null>(
      types.SET_SELECTED_VOUCHER_TEMPORARY,
      (_, selectedVoucherTemporary) => ({ selectedVoucherTemporary }),
    ),
  }),
  handlers: { [types.CLEAR_FILTER]: () => initial },
})

export const voucher = creators
// No retry: a code that isn't valid for this order would be refused again.
export const voucherSlice = register({ voucherValidate: { refused: () => ({ noRetry: true }) } })

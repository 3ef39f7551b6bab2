import { feature } from '../../../state/feature'
import { types } from '../../../state/types'
import type { AppliedVoucher } from '../records'

const initial = {
  message: '' as unknown,
  /** Of the order that is being confirmed. */
  selectedVoucher: null as AppliedVoucher | null,
  /** Marked in the list, and not applied yet. */
  selectedVoucherTemporary: null as AppliedVoucher | null,
}

declare module '../../../state/slices' {
  interface Slices {
    voucher: typeof initial
  }
}

const { creators, register } = feature({
  key: 'voucher',
  initial,
  rows: (_, setter) => ({
    setSelectedVoucher: setter<AppliedVoucher | null>(types.SET_SELECTED_VOUCHER, (_, selectedVoucher) => ({
      selectedVoucher,
    })),
  }),
})

export const voucher = creators
export const voucherSlice = register()

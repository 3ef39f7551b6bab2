import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { booking } from '@/features/booking/order/actions'
import { type PromoParams, voucher } from '@/features/booking/voucher/actions'
import type { AppliedVoucher, BookingVouchers, CheckedCode } from '@/features/booking/voucher/records'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'

/** Marks an applied voucher as one whose code was typed. */
const typedCode = 'input_voucher'

const applied = (data: CheckedCode): AppliedVoucher => ({
  ...data,
  discount_amount_format: data.discount_format || data.maximum_discount_format,
  name: data.coupon_code,
  discount_type: typedCode,
})

export function usePromoListBooking({ payload, dataParent }: PromoParams) {
  const dispatch = useDispatch()
  const selected = useSelector(selectors.selectedVoucher)
  const held = useSelector(selectors.selectedVoucherTemporary)
  const { isBusy, sending } = useSending()
  const usedCode = selected?.discount_type === typedCode ? selected.name : ''
  const [code, setCode] = useState(usedCode)
  const [isRefused, setRefused] = useState(false)

  const mark = (chosen: AppliedVoucher | null) => void dispatch(voucher.setSelectedVoucherTemporary(chosen))
  const list = useAnswer<BookingVouchers>((callbacks) =>
    voucher.getVoucherBookingList({ ...payload, ...callbacks }),
  )
  const usable = list.data?.valid_coupon ?? []
  // The marked voucher is looked up in the new list: if it has ended or doesn't fit the order, the mark is
  // gone, and the amount of a percentage follows the order.
  const marked = list.data ? (usable.find(({ coupon_id }) => coupon_id === held?.coupon_id) ?? null) : held

  function refresh() {
    mark(selected)
    list.load()
  }
  useDidMount(refresh)

  /** Uses this voucher, or none, for the order and asks for the new price. */
  function apply(chosen: AppliedVoucher | null) {
    dispatch(voucher.setSelectedVoucher(chosen))
    dispatch(booking.getBookingConfirmation({ ...dataParent, coupon_code: chosen?.coupon_code }))
  }

  function type(text: string) {
    setCode(text)
    setRefused(false)
    // Typing a code removes the mark from the chosen voucher.
    if (text.length === 1) mark(null)
  }

  const check = () =>
    dispatch(
      voucher.voucherValidate({
        coupon_code: code,
        ...payload,
        ...sending,
        cb(reply) {
          const isValid = isAccepted(reply) && !!reply.data?.is_valid
          setRefused(!isValid)
          if (isValid) {
            apply(applied(reply.data!))
            service.pop()
          } else if (selected) apply(null)
        },
      }),
    )

  return {
    usable,
    unusable: list.data?.invalid_coupon ?? [],
    load: list,
    refresh,
    marked,
    hasApplied: !!selected,
    toggle(tapped: AppliedVoucher) {
      setCode('')
      setRefused(false)
      mark(tapped.coupon_id === marked?.coupon_id ? null : tapped)
    },
    confirm() {
      apply(marked)
      service.goBack()
    },
    code: {
      text: code,
      type,
      isRefused,
      isUsed: !!code && code === usedCode,
      isChecking: isBusy,
      check,
    },
  }
}

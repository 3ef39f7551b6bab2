import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { replayed } from '@/state/chain'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import type { BookingConfirmation, PaymentDetail, PreviewRequest } from '../records'
import { voucher } from '../voucher/actions'

/** Tickets and fees, what the balance pays of them, and the bill. */
const sumsOf = ({ grand_total, balance_amount, grand_total_invoice }: PaymentDetail) =>
  [grand_total, balance_amount, grand_total_invoice].join()

/** What has been chosen for an order, and what the server has said that it costs. */
export function usePricedOrder(ticket: PreviewRequest) {
  const dispatch = useDispatch()
  const stored = useSelector(selectors.bookingConfirmation)
  const method = useSelector(selectors.selectedPaymentMethod)
  const isUseBalance = useSelector(selectors.isUseBalance)
  const selectedVoucher = useSelector(selectors.selectedVoucher)
  // Before the first answer the store holds the price of an earlier order.
  const [isPriced, setPriced] = useState(false)
  const preview = isPriced && stored.experience ? (stored as BookingConfirmation) : undefined
  const { adult_participant, child_participant } = preview?.booking_detail ?? ticket

  /** What the tickets cost when the traveller chose so many. Their business may change it since, out of sight. */
  const agreed = useRef({ guests: '', subtotal: 0 })
  const guests = `${adult_participant} ${child_participant}`
  if (preview && agreed.current.guests !== guests)
    agreed.current = { guests, subtotal: preview.payment_detail.subtotal }

  const askPrice = (change: Partial<PreviewRequest>) =>
    void dispatch(
      booking.getBookingConfirmation({
        ...ticket,
        coupon_code: selectedVoucher?.coupon_code,
        ...change,
        cb: () => setPriced(true),
      }),
    )
  const paymentCode = paymentCodeOf(method, isUseBalance)
  /** All that has been chosen. */
  const chosen: PreviewRequest = {
    ...ticket,
    adult_participant,
    child_participant,
    coupon_code: selectedVoucher?.coupon_code,
    payment_code: paymentCode,
    use_balance_amount: isUseBalance ? 1 : 0,
  }
  const load = useLoadState(
    ({ booking }) => booking.statusGetBookingConfirmation,
    () => askPrice(chosen),
  )

  return {
    preview,
    load: { ...load, isLoaded: !!preview },
    method,
    paymentCode,
    isUseBalance,
    /** A percentage takes off more of more tickets than when it was chosen. */
    voucher: selectedVoucher && {
      ...selectedVoucher,
      discount_amount_format:
        preview?.payment_detail.discount_format || selectedVoucher.discount_amount_format,
    },
    begin() {
      dispatch(booking.clear())
      dispatch(voucher.setSelectedVoucher(null))
      askPrice({ coupon_code: undefined })
    },
    askPrice,
    /** Asks once more right before an order leaves: nobody pays another price than the one on the screen. */
    checkPrice(goOn: () => void, tellChange: () => void) {
      const cb = ({ data }: { data?: BookingConfirmation }) => {
        if (!data || !preview) return
        const { subtotal } = data.payment_detail
        const isSame =
          subtotal === agreed.current.subtotal &&
          sumsOf(data.payment_detail) === sumsOf(preview.payment_detail)
        agreed.current.subtotal = subtotal
        if (isSame) goOn()
        else tellChange()
      }
      dispatch(replayed(booking.getBookingConfirmation({ ...chosen, cb })))
    },
  }
}

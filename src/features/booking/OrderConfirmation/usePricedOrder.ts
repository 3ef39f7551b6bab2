import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { replayed } from '@/state/chain'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import type { BookingConfirmation, PaymentDetail, PreviewRequest } from '../records'
import { voucher } from '../voucher/actions'

/** The total, the part that the balance pays, and the bill, as one text to compare prices by. */
const sumsOf = ({ grand_total, balance_amount, grand_total_invoice }: PaymentDetail) =>
  [grand_total, balance_amount, grand_total_invoice].join()

/** The traveller's choices for an order, and the price that the server has sent for them. */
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

  /** The ticket price for which this number of guests was chosen; the business may change it later. */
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
    /** A percentage voucher takes off more for more guests: the latest price has the present amount. */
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
    /** Asks for the price again right before an order is sent: people pay what the screen shows. */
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

import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import type { BookingConfirmation, PreviewRequest } from '../records'
import { voucher } from '../voucher/actions'

const isSameCode = (one?: string | null, other?: string | null) =>
  (one || '').toUpperCase() === (other || '').toUpperCase()

type Change = Partial<PreviewRequest> & { onRefused?(): void }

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

  const { coupon_code, discount_format, balance_amount, grand_total_invoice } = preview?.payment_detail ?? {}
  const isOtherVoucher = !isSameCode(selectedVoucher?.coupon_code, coupon_code)
  const isMissingBalance = !balance_amount && !!grand_total_invoice && !!preview?.total_balance
  const isOtherBalance = isUseBalance ? isMissingBalance : !!balance_amount
  // The lines of the bill belong together: a voucher chosen since is not among them before the order is priced anew.
  const pricedVoucher = {
    name: isOtherVoucher ? coupon_code : selectedVoucher?.name,
    discount_amount_format: discount_format,
  }
  // A percentage takes off more of more tickets: what was chosen names the amount of when it was chosen.
  const shownVoucher =
    selectedVoucher && !isOtherVoucher && discount_format
      ? { ...selectedVoucher, discount_amount_format: discount_format.replace('-', '') }
      : selectedVoucher

  const askPrice = (change: Change) =>
    void dispatch(
      booking.getBookingConfirmation({
        ...ticket,
        coupon_code: selectedVoucher?.coupon_code,
        ...change,
        cb: () => setPriced(true),
      }),
    )
  /** The price of all that has been chosen. */
  function askPriceAgain(change?: Change) {
    const { adult_participant, child_participant } = preview?.booking_detail ?? ticket
    const payment_code = paymentCodeOf(method, isUseBalance)
    const use_balance_amount = isUseBalance ? 1 : 0
    askPrice({ adult_participant, child_participant, payment_code, use_balance_amount, ...change })
  }
  const load = useLoadState(({ booking }) => booking.statusGetBookingConfirmation, askPriceAgain)

  return {
    preview,
    load: { ...load, isLoaded: !!preview },
    method,
    isUseBalance,
    selectedVoucher,
    pricedVoucher,
    shownVoucher,
    /** The price of what is chosen now is not there: nobody shall pay another amount than the one shown. */
    isOutdated: load.hasFailed || isOtherVoucher || isOtherBalance,
    begin() {
      dispatch(booking.clear())
      dispatch(voucher.setSelectedVoucher(null))
      askPrice({ coupon_code: undefined })
    },
    askPrice,
    askPriceAgain,
    /** After a refusal: a voucher that has ended is left out. */
    refresh: () =>
      askPriceAgain({
        onRefused: selectedVoucher
          ? () => {
              dispatch(voucher.setSelectedVoucher(null))
              askPriceAgain({ coupon_code: undefined })
            }
          : undefined,
      }),
  }
}

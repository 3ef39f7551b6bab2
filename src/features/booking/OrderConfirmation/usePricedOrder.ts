import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { replayed } from '@/state/chain'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import type { BookingConfirmation, PreviewRequest } from '../records'
import { voucher } from '../voucher/actions'

const isSameCode = (one?: string | null, other?: string | null) =>
  (one || '').toUpperCase() === (other || '').toUpperCase()

/** The screen whose order the store holds: a link may have opened another one above the first. */
let inStore: object | undefined

type Change = Partial<PreviewRequest> & { onRefused?(): void }

export const tellOfChange = () => {
  const { t } = translator
  alert(t('oops'), t('price_has_changed'), [{ text: 'OK' }])
}

/** What has been chosen for an order, and what the server has said that it costs. */
export function usePricedOrder(ticket: PreviewRequest) {
  const dispatch = useDispatch()
  const stored = useSelector(selectors.bookingConfirmation)
  const method = useSelector(selectors.selectedPaymentMethod)
  const isUseBalance = useSelector(selectors.isUseBalance)
  const selectedVoucher = useSelector(selectors.selectedVoucher)

  const [me] = useState({})
  const isMine = inStore === me
  // Before the first answer the store holds the price of an earlier order.
  const [isPriced, setPriced] = useState(false)
  const preview = isPriced && isMine && stored.experience ? (stored as BookingConfirmation) : undefined

  /** What has been chosen for this order, also while the store holds another one. */
  const chosen = useRef({
    guests: { adult_participant: ticket.adult_participant, child_participant: ticket.child_participant },
    method,
    isUseBalance,
    voucher: selectedVoucher,
  })
  if (isMine) {
    const { adult_participant, child_participant } = preview?.booking_detail ?? chosen.current.guests
    const guests = { adult_participant, child_participant }
    chosen.current = { guests, method, isUseBalance, voucher: selectedVoucher }
  }
  // Begun anew, in another language for example, the order would be without it.
  const fillIn = useFilledIn()
  const hasChosen =
    !!method.code ||
    isUseBalance ||
    !!selectedVoucher ||
    chosen.current.guests.adult_participant !== ticket.adult_participant ||
    chosen.current.guests.child_participant !== ticket.child_participant
  useEffect(() => {
    if (isMine && hasChosen) fillIn()
  })

  // Businesses change their prices while their guests choose how to pay, and the total may be out of sight.
  const lastCost = useRef<{ guests: string; tickets: number }>(undefined)
  useEffect(() => {
    if (!preview) return
    const { adult_participant, child_participant } = preview.booking_detail
    const cost = {
      guests: `${adult_participant} ${child_participant}`,
      tickets: preview.payment_detail.subtotal,
    }
    const before = lastCost.current
    lastCost.current = cost
    if (before?.guests === cost.guests && before.tickets !== cost.tickets) tellOfChange()
  }, [preview])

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

  const previewOf = (change: Change, goOn?: (now: BookingConfirmation) => void) =>
    booking.getBookingConfirmation({
      ...ticket,
      coupon_code: selectedVoucher?.coupon_code,
      ...change,
      cb(reply) {
        setPriced(true)
        if (reply.data) goOn?.(reply.data)
      },
    })
  const askPrice = (change: Change) => void dispatch(previewOf(change))
  /** All that has been chosen. */
  const allOf = ({ guests, method, isUseBalance, voucher }: typeof chosen.current) => ({
    ...guests,
    coupon_code: voucher?.coupon_code,
    payment_code: paymentCodeOf(method, isUseBalance),
    use_balance_amount: isUseBalance ? (1 as const) : (0 as const),
  })
  const askPriceAgain = () => askPrice(allOf(chosen.current))
  /** The same, or when its voucher has ended: the order can be placed without. */
  function allThatHolds(tell = () => {}): Change {
    const left = chosen.current
    const dropVoucher = () => {
      dispatch(voucher.setSelectedVoucher(null))
      askPrice(allOf({ ...left, voucher: null }))
      tell()
    }
    return { ...allOf(left), onRefused: left.voucher ? dropVoucher : undefined }
  }
  const take = () => {
    inStore = me
    setPriced(false)
    dispatch(booking.clear())
  }
  /** Back from another order: this one is as it was left. */
  function takeBack() {
    if (inStore === me) return
    const left = chosen.current
    const { code, group, kelvaroBalance, ...looks } = left.method
    const paymentSelected = { ...looks, payment_code: code ?? '', group: group ?? '' }
    take()
    dispatch(booking.setPaymentMethod({ paymentSelected, useBalance: !!kelvaroBalance }))
    dispatch(booking.toggleUseBalance({ isUseBalance: left.isUseBalance }))
    dispatch(voucher.setSelectedVoucher(left.voucher))
    askPrice(allOf(left))
  }
  const load = useLoadState(
    ({ booking }) => booking.statusGetBookingConfirmation,
    () => inStore === me && askPriceAgain(),
  )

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
      take()
      dispatch(voucher.setSelectedVoucher(null))
      askPrice({ coupon_code: undefined })
    },
    takeBack,
    askPrice,
    askPriceAgain,
    /** After a refusal, unless another order has taken the place of this one. */
    refresh() {
      // The refusal has said it.
      lastCost.current = undefined
      if (inStore === me) askPrice(allThatHolds())
    },
    /** Just before the order is placed. Who asks compares the price; a voucher that has ended is told here. */
    checkPrice(goOn: (now: BookingConfirmation) => void) {
      lastCost.current = undefined
      dispatch(replayed(previewOf(allThatHolds(tellOfChange), goOn)))
    },
  }
}

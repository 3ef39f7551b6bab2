import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { firstError } from '@/api/reply'
import { IcInfo } from '@/asset/icons/states'
import { authentication } from '@/features/authentication/actions'
import type { ChosenTicket } from '@/features/experience/tickets/order'
import { translator } from '@/i18n'
import { useRefocus } from '@/navigation/useRefocus'
import { alert } from '@/platform/alert'
import { replayed } from '@/state/chain'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { paymentSent, unsettled, unsettledPayment } from '@/state/unsettled'
import { useLoadState } from '@/state/useLoadState'
import { colors } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import type { Field } from '@/widgets/inputs/fields'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import { Toast } from '@/widgets/overlays/Toast'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import { showResult } from '../order/result'
import type { BookingConfirmation, OrderBody, PreviewRequest, ShownPrice } from '../records'
import { voucher } from '../voucher/actions'
import { usePartySheet } from './usePartySheet'

const isSameCode = (one?: string | null, other?: string | null) =>
  (one || '').toUpperCase() === (other || '').toUpperCase()

const shownPrice = ({ payment_detail }: BookingConfirmation): ShownPrice => {
  const { grand_total, balance_amount, grand_total_invoice } = payment_detail
  return { grand_total, balance_amount, grand_total_invoice }
}

/** The screen whose order the store holds: a link may have opened another one above the first. */
let inStore: object | undefined

export function useOrderConfirmation({ data, minimalGuest, from, oldBookingId }: ChosenTicket) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const { isFocused } = useNavigation()
  const isReschedule = from === 'reschedule'
  const move = isReschedule
    ? ({ reschedule: '1', old_booking_id: oldBookingId } as const)
    : ({ reschedule: '0' } as const)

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
    guests: { adult_participant: data.adult_participant, child_participant: data.child_participant },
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
    chosen.current.guests.adult_participant !== data.adult_participant ||
    chosen.current.guests.child_participant !== data.child_participant
  useEffect(() => {
    if (isMine && hasChosen) fillIn()
  })

  const { coupon_code, discount_format } = preview?.payment_detail ?? {}
  const isOtherVoucher = !isSameCode(selectedVoucher?.coupon_code, coupon_code)
  // The lines of the bill belong together: a voucher chosen since is not among them before the order is priced anew.
  const pricedVoucher = {
    name: isOtherVoucher ? coupon_code : selectedVoucher?.name,
    discount_amount_format: discount_format,
  }

  type Change = Partial<PreviewRequest> & { onRefused?(): void }
  const previewOf = (change: Change, goOn?: (now: BookingConfirmation) => void) =>
    booking.getBookingConfirmation({
      ...data,
      ...move,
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

  const placed = useRef<{ booking_id?: number; request_id?: string }>({})
  const askResult = () =>
    dispatch(
      booking.getBookingResult({
        booking_id: placed.current.booking_id,
        cb(reply) {
          dispatch(unsettled.settle(placed.current))
          showResult(reply.data, isReschedule)
        },
      }),
    )

  /** Whoever has not heard what became of an order hears that first: it may have been placed. */
  function findOut(goOn: () => void) {
    const lost = unsettledPayment(getState(), 'order')
    if (!lost) return goOn()
    const { request_id } = lost
    dispatch(
      booking.getBookingResult({
        request_id,
        onUnknown: goOn,
        cb({ data }) {
          // An older server does not look for it by that id.
          if (!data?.booking_id) return goOn()
          dispatch(unsettled.settle({ request_id }))
          if (data.booking_status === 'cancel') goOn()
          else showResult(data, lost.isReschedule)
        },
      }),
    )
  }

  useDidMount(() => {
    take()
    dispatch(voucher.setSelectedVoucher(null))
    askPrice({ coupon_code: undefined })
    findOut(() => {})
  })
  // The button that chose a payment method lies where this screen orders: its second tap shall order nothing.
  const [isJustBack, setJustBack] = useState(false)
  useRefocus(() => {
    setJustBack(true)
    setTimeout(() => setJustBack(false), 800)
    // Back from the payment page, by whatever way.
    if (placed.current.booking_id) askResult()
    else takeBack()
  })

  const party = usePartySheet({
    preview,
    first: data.adult_participant,
    minimalGuest,
    onSave(adult, child) {
      askPrice({ adult_participant: adult, child_participant: child })
      // The traveller chooses anew for the new amount.
      dispatch(booking.clearPaymentMethod())
    },
  })

  const emailField = useRef<Field>(null)
  const [email, setEmail] = useState({ text: '', isInvalid: false })

  /** A right code serves until the order is placed. */
  const hasCode = useRef(false)

  function place(preview: BookingConfirmation) {
    const { experience, booking_detail, customer } = preview
    const { request_id } = dispatch(paymentSent(getState(), 'order', isReschedule)).payload
    const body: OrderBody = {
      experience_id: experience.experience_id,
      slot_id: data.slot_id,
      book_date: booking_detail.book_date,
      adult_participant: booking_detail.adult_participant,
      child_participant: booking_detail.child_participant,
      is_private_group: booking_detail.is_private_group,
      is_group: booking_detail.is_group,
      tier_price_id: data.tier_price_id,
      is_create: 1,
      payment_code: paymentCodeOf(method, isUseBalance),
      use_balance_amount: isUseBalance ? 1 : 0,
      coupon_code: selectedVoucher?.coupon_code ?? '',
      reschedule: move.reschedule,
      old_booking_id: oldBookingId ?? null,
      request_id,
      ...shownPrice(preview),
      ...(!customer.email && { email: email.text }),
    }
    dispatch(
      booking.createBooking({
        body,
        isReschedule,
        refresh(refusal) {
          if (firstError(refusal) !== 'price_changed') hasCode.current = false
          if (inStore === me) askPrice(allThatHolds())
        },
        cb(reply) {
          placed.current = { booking_id: reply.data?.booking_id, request_id }
        },
      }),
    )
  }

  const askCode = (preview: BookingConfirmation) =>
    dispatch(
      authentication.getOTP({
        is_live: isLive(),
        phone_number: preview.customer.phone_number.split('+').at(-1)!,
        from: 'create_booking',
        callback() {
          hasCode.current = true
          place(preview)
        },
        // Only a refusal comes back here.
        cb: () =>
          Toast.show({
            type: 'default',
            props: {
              type: 'error',
              text: translator.tCA('oops_error_try_again'),
              icon: <IcInfo width={20} height={20} fill={colors.white} />,
            },
          }),
      }),
    )

  function order() {
    if (!preview) return
    // It is ordered already, only its outcome did not arrive.
    if (placed.current.booking_id) return void askResult()
    const { customer, payment_detail, total_balance } = preview
    const { t } = translator
    const { balance_amount, grand_total_invoice } = payment_detail
    const isMissingBalance = !balance_amount && !!grand_total_invoice && !!total_balance
    const isOtherBalance = isUseBalance ? isMissingBalance : !!balance_amount
    // The price of what is chosen now is not there: nobody shall pay another amount than the one shown.
    if (load.hasFailed || isOtherVoucher || isOtherBalance) return askPriceAgain()
    if (grand_total_invoice && !method.code)
      return alert(t('oops'), t('choose_method_for_the_rest'), [{ text: 'OK' }])
    if (!customer.email && (!email.text || email.isInvalid)) {
      setEmail({ ...email, isInvalid: true })
      return alert(t('oops'), t('make_sure_email_correct'), [
        { text: 'OK', onPress: () => emailField.current?.textInputSetFocus?.() },
      ])
    }
    findOut(() => {
      if (!isFocused()) return
      if (!balance_amount || hasCode.current) return place(preview)
      // Nobody types a code for what is refused, or costs something else by now.
      const tellOfChange = () => alert(t('oops'), t('price_has_changed'), [{ text: 'OK' }])
      const now = previewOf(allThatHolds(tellOfChange), (now) => {
        if (!isFocused()) return
        if (JSON.stringify(shownPrice(now)) === JSON.stringify(shownPrice(preview))) askCode(preview)
        else tellOfChange()
      })
      dispatch(replayed(now))
    })
  }

  return {
    preview,
    load: { ...load, isLoaded: !!preview },
    party,
    isReschedule,
    selectedVoucher,
    pricedVoucher,
    email: { ...email, ref: emailField },
    setEmail: (text: string, isInvalid: boolean) => setEmail({ text, isInvalid }),
    canOrder:
      !!preview &&
      !isJustBack &&
      (!!method.code || isUseBalance || !preview.payment_detail.grand_total_invoice),
    isLoadingOTP: useSelector(selectors.isLoadingOTP),
    paymentCode: paymentCodeOf(method, isUseBalance),
    isUseBalance,
    takeBack,
    order,
  }
}

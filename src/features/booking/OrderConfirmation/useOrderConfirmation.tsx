import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { IcInfo } from '@/asset/icons/states'
import { authentication } from '@/features/authentication/actions'
import type { ChosenTicket } from '@/features/experience/tickets/order'
import { translator } from '@/i18n'
import { useRefocus } from '@/navigation/useRefocus'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { colors } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Toast } from '@/widgets/overlays/Toast'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import { showResult } from '../order/result'
import type { BookingConfirmation, OrderBody, PreviewRequest } from '../records'
import { voucher } from '../voucher/actions'
import { usePartySheet } from './usePartySheet'

/** Names an order before the server has given it a number. */
const newRequestId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

const isSameCode = (one?: string | null, other?: string | null) =>
  (one || '').toUpperCase() === (other || '').toUpperCase()

/** The order whose price the store holds or waits for: a link may have opened another one above the first. */
let priced = ''

export function useOrderConfirmation({ data, minimalGuest, from, oldBookingId }: ChosenTicket) {
  const dispatch = useDispatch()
  const isReschedule = from === 'reschedule'
  const move = isReschedule
    ? ({ reschedule: '1', old_booking_id: oldBookingId } as const)
    : ({ reschedule: '0' } as const)

  const stored = useSelector(selectors.bookingConfirmation)
  const method = useSelector(selectors.selectedPaymentMethod)
  const isUseBalance = useSelector(selectors.isUseBalance)
  const selectedVoucher = useSelector(selectors.selectedVoucher)

  const [request_id] = useState(newRequestId)
  // Before the first answer the store holds the price of an earlier order.
  const [isPriced, setPriced] = useState(false)
  const preview = isPriced && priced === request_id ? (stored as BookingConfirmation) : undefined

  const { coupon_code, discount_format } = preview?.payment_detail ?? {}
  const isOtherVoucher = !isSameCode(selectedVoucher?.coupon_code, coupon_code)
  // The lines of the bill belong together: a voucher chosen since is not among them before the order is priced anew.
  const pricedVoucher = {
    name: isOtherVoucher ? coupon_code : selectedVoucher?.name,
    discount_amount_format: discount_format,
  }

  const askPrice = (change: Partial<PreviewRequest> = {}) =>
    void dispatch(
      booking.getBookingConfirmation({
        ...data,
        ...move,
        coupon_code: selectedVoucher?.coupon_code,
        ...change,
        cb: () => setPriced(true),
      }),
    )
  function begin() {
    priced = request_id
    setPriced(false)
    dispatch(booking.clear())
    dispatch(voucher.setSelectedVoucher(null))
    askPrice({ coupon_code: undefined })
  }
  useDidMount(begin)
  const load = useLoadState(
    ({ booking }) => booking.statusGetBookingConfirmation,
    () => askPrice(),
  )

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

  const [email, setEmail] = useState({ text: '', isInvalid: false })
  const bookingId = useRef<number>(undefined)

  const askResult = () =>
    dispatch(
      booking.getBookingResult({
        booking_id: bookingId.current,
        cb: (reply) => showResult(reply.data, isReschedule),
      }),
    )
  useRefocus(() => {
    // Back from the payment page, by whatever way.
    if (bookingId.current) askResult()
    else if (priced !== request_id) begin()
  })

  const askPriceAgain = () =>
    askPrice({
      adult_participant: preview!.booking_detail.adult_participant,
      child_participant: preview!.booking_detail.child_participant,
      payment_code: paymentCodeOf(method, isUseBalance),
      use_balance_amount: isUseBalance ? 1 : 0,
    })

  function place({ experience, booking_detail: chosen, customer }: BookingConfirmation) {
    const body: OrderBody = {
      experience_id: experience.experience_id,
      slot_id: data.slot_id,
      book_date: chosen.book_date,
      adult_participant: chosen.adult_participant,
      child_participant: chosen.child_participant,
      is_private_group: chosen.is_private_group,
      is_group: chosen.is_group,
      tier_price_id: data.tier_price_id,
      is_create: 1,
      payment_code: paymentCodeOf(method, isUseBalance),
      use_balance_amount: isUseBalance ? 1 : 0,
      coupon_code: selectedVoucher?.coupon_code ?? '',
      reschedule: move.reschedule,
      old_booking_id: oldBookingId ?? null,
      request_id,
      ...(!customer.email && { email: email.text }),
    }
    dispatch(
      booking.createBooking({
        body,
        isReschedule,
        refresh: () => void (priced === request_id && askPriceAgain()),
        cb: (reply) => {
          bookingId.current = reply.data?.booking_id
        },
      }),
    )
  }

  function order() {
    if (!preview) return
    // It is ordered already, only its outcome did not arrive.
    if (bookingId.current) return void askResult()
    const { customer, payment_detail } = preview
    // Balance or voucher have changed and their price is not there: nobody shall pay another amount than the one shown.
    const isOtherBalance = load.hasFailed && isUseBalance !== !!payment_detail.balance_amount
    if (isOtherBalance || isOtherVoucher) return askPriceAgain()
    const { t, tCA } = translator
    if (!customer.email && (!email.text || email.isInvalid)) {
      setEmail({ ...email, isInvalid: true })
      return alert(t('oops'), t('make_sure_email_correct'), [{ text: 'OK' }])
    }
    if (!isUseBalance) return place(preview)
    dispatch(
      authentication.getOTP({
        is_live: isLive(),
        phone_number: customer.phone_number.split('+').at(-1)!,
        from: 'create_booking',
        callback: () => place(preview),
        // Only a refusal comes back here.
        cb: () =>
          Toast.show({
            type: 'default',
            props: {
              type: 'error',
              text: tCA('oops_error_try_again'),
              icon: <IcInfo width={20} height={20} fill={colors.white} />,
            },
          }),
      }),
    )
  }

  return {
    preview,
    load: { ...load, isLoaded: !!preview },
    party,
    isReschedule,
    selectedVoucher,
    pricedVoucher,
    errorEmail: email.isInvalid,
    setEmail: (text: string, isInvalid: boolean) => setEmail({ text, isInvalid }),
    canOrder: !!preview && (!!method.code || isUseBalance),
    isLoadingOTP: useSelector(selectors.isLoadingOTP),
    paymentCode: paymentCodeOf(method, isUseBalance),
    isUseBalance,
    order,
  }
}

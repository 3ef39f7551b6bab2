import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '../../../api/AppConfig'
import { IcInfo } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { alert } from '../../../platform/alert'
import { selectors } from '../../../state/selectors'
import { useLoadState } from '../../../state/useLoadState'
import { colors } from '../../../theme'
import { useDidMount } from '../../../utilities/hooks'
import { Toast } from '../../../widgets'
import { authentication } from '../../authentication/actions'
import type { ChosenTicket } from '../../experience/tickets/order'
import { voucher } from '../../promotion/voucher/actions'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import { showResult } from '../order/result'
import type { ChosenPaymentMethod } from '../order/slice'
import type { BookingConfirmation, OrderBody } from '../records'
import { useRefocus } from '../useRefocus'
import { usePartySheet } from './usePartySheet'

/** Names an order before the server has given it a number. */
const newRequestId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

export function useOrderConfirmation({ data, minimalGuest, from, oldBookingId }: ChosenTicket) {
  const dispatch = useDispatch()
  const isReschedule = from === 'reschedule'
  const move = isReschedule
    ? ({ reschedule: '1', old_booking_id: oldBookingId } as const)
    : ({ reschedule: '0' } as const)

  const stored: Partial<BookingConfirmation> = useSelector(selectors.bookingConfirmation)
  const method: ChosenPaymentMethod = useSelector(selectors.selectedPaymentMethod)
  const isUseBalance: boolean = useSelector(selectors.isUseBalance)
  const selectedVoucher = useSelector(selectors.selectedVoucher)

  // The store may hold the price of another order: before the first answer, or when one was looked at meanwhile.
  const [isPriced, setPriced] = useState(false)
  const isOurs =
    isPriced &&
    stored.experience?.experience_id === Number(data.experience_id) &&
    stored.booking_detail?.book_date === data.book_date.slice(0, 10)
  const preview = isOurs ? (stored as BookingConfirmation) : undefined

  function askPrice(change: { adult_participant?: number; child_participant?: number } = {}) {
    const coupon_code = isPriced ? selectedVoucher?.coupon_code : undefined
    dispatch(
      booking.getBookingConfirmation({
        ...data,
        ...change,
        ...move,
        coupon_code,
        cb: () => setPriced(true),
      }),
    )
  }
  useDidMount(() => {
    dispatch(booking.clear())
    dispatch(voucher.setSelectedVoucher(null))
    askPrice()
  })
  const load = useLoadState(({ booking }) => booking.statusGetBookingConfirmation, askPrice)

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
  const [request_id] = useState(newRequestId)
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
    else if (isPriced && !isOurs) askPrice()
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
    const { t, tCA } = translator
    const { customer } = preview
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
    errorEmail: email.isInvalid,
    setEmail: (text: string, isInvalid: boolean) => setEmail({ text, isInvalid }),
    canOrder: !!preview && (!!method.code || isUseBalance),
    isLoadingOTP: useSelector(selectors.isLoadingOTP),
    paymentCode: paymentCodeOf(method, isUseBalance),
    isUseBalance,
    order,
  }
}

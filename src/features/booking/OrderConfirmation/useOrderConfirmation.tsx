import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { firstError } from '@/api/reply'
import { IcInfo } from '@/asset/icons/states'
import { authentication } from '@/features/authentication/actions'
import type { ChosenTicket } from '@/features/experience/tickets/order'
import { translator } from '@/i18n'
import { useRefocus } from '@/navigation/useRefocus'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { paymentSent, unsettled, unsettledPayment } from '@/state/unsettled'
import { colors } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import type { Field } from '@/widgets/inputs/fields'
import { Toast } from '@/widgets/overlays/Toast'
import { booking } from '../order/actions'
import { paymentCodeOf } from '../order/paymentCode'
import { isOpen, showResult } from '../order/result'
import type { BookingConfirmation, OrderBody, ShownPrice } from '../records'
import { usePartySheet } from './usePartySheet'
import { usePricedOrder } from './usePricedOrder'

const shownPrice = ({ payment_detail }: BookingConfirmation): ShownPrice => {
  const { grand_total, balance_amount, grand_total_invoice } = payment_detail
  return { grand_total, balance_amount, grand_total_invoice }
}

export function useOrderConfirmation({ data, minimalGuest, from, oldBookingId }: ChosenTicket) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const { isFocused } = useNavigation()
  const { t } = translator
  const isReschedule = from === 'reschedule'
  const move = isReschedule
    ? ({ reschedule: '1', old_booking_id: oldBookingId } as const)
    : ({ reschedule: '0' } as const)

  const chosen = [data.experience_id, data.book_date, data.slot_id].join()

  const order = usePricedOrder({ ...data, ...move })
  const { preview, method, isUseBalance, selectedVoucher, askPrice } = order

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
        cb({ data: found }) {
          // An older server does not look for it by that id.
          if (!found?.booking_id) return goOn()
          dispatch(unsettled.settle({ request_id }))
          if (found.booking_status === 'cancel') return goOn()
          const look = () => showResult(found, lost.isReschedule)
          if (!lost.chosen || lost.chosen === chosen) return look()
          // Who has just chosen something else would take the result for that, and goes on with it.
          alert(
            t(isOpen(found) ? 'earlier_order_unpaid' : 'earlier_order_placed'),
            `${found.experience.name}, ${found.book_date_format}. ${t('not_ordered_yet')}`,
            [{ text: translator.tCA('view_order'), onPress: look }, { text: 'OK' }],
          )
        },
      }),
    )
  }

  useDidMount(() => {
    order.begin()
    findOut(() => {})
  })
  useRefocus(() => {
    // Back from the payment page, by whatever way.
    if (placed.current.booking_id) askResult()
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
    const { request_id } = dispatch(paymentSent(getState(), 'order', isReschedule, chosen)).payload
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
          order.refresh()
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

  function placeOrder() {
    if (!preview) return
    // It is ordered already, only its outcome did not arrive.
    if (placed.current.booking_id) return void askResult()
    const { customer, payment_detail } = preview
    const { balance_amount, grand_total_invoice } = payment_detail
    if (order.isOutdated) return order.askPriceAgain()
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
      if (!balance_amount || hasCode.current) place(preview)
      else askCode(preview)
    })
  }

  return {
    preview,
    load: order.load,
    party,
    isReschedule,
    pricedVoucher: order.pricedVoucher,
    shownVoucher: order.shownVoucher,
    email: { ...email, ref: emailField },
    setEmail: (text: string, isInvalid: boolean) => setEmail({ text, isInvalid }),
    canOrder: !!preview && (!!method.code || isUseBalance || !preview.payment_detail.grand_total_invoice),
    isLoadingOTP: useSelector(selectors.isLoadingOTP),
    paymentCode: paymentCodeOf(method, isUseBalance),
    isUseBalance,
    order: placeOrder,
  }
}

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
import { colors } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import type { Field } from '@/widgets/inputs/fields'
import { Toast } from '@/widgets/overlays/Toast'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
import { usePartySheet } from './usePartySheet'
import { usePricedOrder } from './usePricedOrder'

export function useOrderConfirmation({ data, minimalGuest, from, oldBookingId }: ChosenTicket) {
  const dispatch = useDispatch()
  const { t } = translator
  const isReschedule = from === 'reschedule'
  const reschedule = isReschedule ? '1' : '0'

  const order = usePricedOrder({ ...data, reschedule, old_booking_id: oldBookingId })
  const { preview, method, isUseBalance } = order
  useDidMount(order.begin)

  const party = usePartySheet({
    preview,
    first: data.adult_participant,
    minimalGuest,
    onSave(adult, child) {
      order.askPrice({ adult_participant: adult, child_participant: child })
      // The amount changes with the guests, so the traveller chooses a payment method again.
      dispatch(booking.clearPaymentMethod())
    },
  })

  const emailField = useRef<Field>(null)
  const [email, setEmail] = useState({ text: '', isInvalid: false })

  const placedId = useRef<number>(undefined)
  const askResult = () =>
    dispatch(
      booking.getBookingResult({
        booking_id: placedId.current,
        cb: (reply) => showResult(reply.data, isReschedule),
      }),
    )
  useRefocus(() => {
    // If an order was placed, the traveller comes back from its payment page.
    if (placedId.current) askResult()
  })

  /** After one correct code, no other is asked for until an order is sent. */
  const hasCode = useRef(false)

  function sendOrder() {
    const { experience, booking_detail, customer } = preview!
    hasCode.current = false
    dispatch(
      booking.createBooking({
        body: {
          experience_id: experience.experience_id,
          slot_id: data.slot_id,
          book_date: booking_detail.book_date,
          adult_participant: booking_detail.adult_participant,
          child_participant: booking_detail.child_participant,
          is_private_group: booking_detail.is_private_group,
          is_group: booking_detail.is_group,
          tier_price_id: data.tier_price_id,
          is_create: 1,
          payment_code: order.paymentCode,
          use_balance_amount: isUseBalance ? 1 : 0,
          coupon_code: order.voucher?.coupon_code ?? '',
          reschedule,
          old_booking_id: oldBookingId ?? null,
          ...(!customer.email && { email: email.text }),
        },
        isReschedule,
        cb(reply) {
          placedId.current = reply.data?.booking_id
        },
      }),
    )
  }

  const tell = (text: string, onPress?: () => void) => alert(t('oops'), text, [{ text: 'OK', onPress }])
  const sendAtShownPrice = () => order.checkPrice(sendOrder, () => tell(t('price_has_changed')))

  const askCode = (phone_number: string) =>
    dispatch(
      authentication.getOTP({
        is_live: isLive(),
        phone_number,
        from: 'create_booking',
        callback() {
          hasCode.current = true
          sendAtShownPrice()
        },
        // Called only when the server refuses to send a code.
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
    // The order is placed already, only its outcome is not known yet.
    if (placedId.current) return askResult()
    const { customer, payment_detail } = preview
    // If the last request for the price has failed, the bill may not count the balance yet.
    if (payment_detail.grand_total_invoice && !method.code && !order.load.hasFailed)
      return tell(t('choose_method_for_the_rest'))
    if (!customer.email && (!email.text || email.isInvalid)) {
      setEmail({ ...email, isInvalid: true })
      return tell(t('make_sure_email_correct'), () => emailField.current?.textInputSetFocus?.())
    }
    if (isUseBalance && !hasCode.current) askCode(customer.phone_number.split('+').at(-1)!)
    else sendAtShownPrice()
  }

  return {
    ...order,
    party,
    isReschedule,
    email: { ...email, ref: emailField },
    setEmail: (text: string, isInvalid: boolean) => setEmail({ text, isInvalid }),
    canOrder: !!preview && (!!method.code || isUseBalance || !preview.payment_detail.grand_total_invoice),
    isLoadingOTP: useSelector(selectors.isLoadingOTP),
    order: placeOrder,
  }
}

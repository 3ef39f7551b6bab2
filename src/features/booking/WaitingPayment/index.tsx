import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgPendingPayment1 } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useReturn } from '@/navigation/useRefocus'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { booking } from '../order/actions'
import { ResultScreen, useOutcome } from '../order/ResultScreen'
import { isOpen, showResult } from '../order/result'
import { PaymentCountdown } from '../payment/PaymentCountdown'
import { isTransfer, TransferInstructions } from '../payment/TransferInstructions'
import type { BookingResult } from '../records'

/** An order that is still to be paid: until when, and how. */
export default function WaitingPayment({ route }: ScreenProps<typeof name.WAITING_PAYMENT>) {
  const { isFromBookingPayment, isReschedule } = route.params ?? {}
  const dispatch = useDispatch()
  const { isFocused } = useNavigation()
  // Kept here, since another order that is begun above this screen clears the slice.
  const [result, setResult] = useState<Partial<BookingResult>>(useOutcome())
  const { booking_id, payment_link } = result
  const payment_method = result.payment_detail?.payment_method
  const { t, tCA } = translator

  const ask = (isSilent?: boolean) =>
    dispatch(
      booking.getBookingResult({
        booking_id,
        isSilent,
        cb({ data: now = {} }) {
          if (isOpen(now)) setResult(now)
          else if (isFocused()) showResult(now, isReschedule)
        },
      }),
    )
  useDidMount(() => ask())
  // The order may have been paid in the bank's own app.
  useReturn(() => ask(true))

  return (
    <ResultScreen
      result={result}
      picture={ImgPendingPayment1}
      title={tCA('waiting_payment')}
      isReschedule={isReschedule}
    >
      <PaymentCountdown text={result.expired_at_format} deadline={result.expired_at_timestamp} />
      <View style={tw`my-6`}>
        {isFromBookingPayment && isTransfer(payment_method) ? (
          <TransferInstructions {...result} payment_method={payment_method} />
        ) : (
          <ButtonNew
            mode="ghost"
            onPress={() =>
              service.push(name.PAYMENT_WEBVIEW, {
                from: 'continue_payment',
                isReschedule,
                data: { booking_id: booking_id!, payment_link },
              })
            }
          >
            {t('continue_payment')}
          </ButtonNew>
        )}
      </View>
      <View style={tw`mb-6 border-t border-outline`} />
    </ResultScreen>
  )
}

import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { ImgPendingPayment1 } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { PaymentCountdown } from '../cells/PaymentCountdown'
import { isTransfer, TransferInstructions } from '../cells/TransferInstructions'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
import { ResultScreen } from '../results/ResultScreen'

/** An order that is still to be paid: until when, and how. */
export default function WaitingPayment({ route }: ScreenProps<typeof name.WAITING_PAYMENT>) {
  const { isFromBookingPayment, isReschedule } = route.params ?? {}
  const dispatch = useDispatch()
  const result = useSelector(selectors.bookingResult)
  // Another order that is begun above this screen empties the slice.
  const [booking_id] = useState(result.booking_id)
  const payment_method = result.payment_detail?.payment_method
  const { t, tCA } = translator

  useDidMount(() => dispatch(booking.getBookingResult({ booking_id })))
  useRefocus(() => {
    if (booking_id) dispatch(booking.getBookingResult({ booking_id, cb: ({ data }) => showResult(data) }))
  })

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
            onPress={() => service.push(name.PAYMENT_WEBVIEW, { from: 'continue_payment' })}
          >
            {t('continue_payment')}
          </ButtonNew>
        )}
      </View>
      <View style={tw`mb-6 border-t border-outline`} />
    </ResultScreen>
  )
}

import { useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import type { RootState } from '@/state/slices'
import { tw } from '@/theme'
import { WebView } from '@/widgets/base/WebView'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
import type { PaymentLink } from '../records'
import { mayLoad, meaningOf, pageOf } from './address'

interface PaymentParams {
  from: 'new_payment' | 'continue_payment' | 'continue_payment_detail'
  isReschedule?: boolean
  /** The booking to pay, unless it is the order that was just placed. */
  data?: { booking_id: number; payment_link?: PaymentLink }
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.PAYMENT_WEBVIEW]: PaymentParams
  }
}

/** The booking that the page is opened for, and the link to pay it. */
function paidBooking({ from, data }: PaymentParams, { booking }: RootState) {
  const { createBookingLink, bookingResult } = booking
  if (data || from === 'continue_payment_detail')
    return { booking_id: data?.booking_id, link: data?.payment_link }
  if (from === 'continue_payment')
    return { booking_id: bookingResult.booking_id, link: bookingResult.payment_link }
  return { booking_id: createBookingLink.booking_id, link: createBookingLink.midtrans }
}

/** The payment service's page for one booking. The addresses that it opens tell how the payment stands. */
export default function PaymentWebview({ route }: ScreenProps<typeof name.PAYMENT_WEBVIEW>) {
  const { params } = route
  const { key } = useRoute()
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const [{ booking_id, link }] = useState(() => paidBooking(params, getState()))
  const page = link?.redirect_url && link.token ? pageOf(link) : undefined
  const [hasFailed, setFailed] = useState(false)
  // Web views report each address twice: when it starts to load, and when it has loaded.
  const handled = useRef('')
  const { t } = translator

  useEffect(() => {
    if (page) return
    alert(t('oops'), t('somethingWrong'), [{ text: t('close_panel'), onPress: service.goBack }])
  }, [])
  if (!page) return <ContainerSafeAreaViewWrap />

  function visit(url: string) {
    if (url === handled.current) return
    handled.current = url
    const meaning = meaningOf(url)
    // Closed by its key, since a link may have opened another screen above this one.
    if (meaning === 'finished') service.close(key)
    else if (meaning === 'outcome')
      dispatch(
        booking.getBookingResult({ booking_id, cb: ({ data }) => showResult(data, params.isReschedule) }),
      )
  }

  return (
    <ContainerSafeAreaViewWrap>
      {hasFailed ? (
        <View style={tw`flex-1 justify-center`}>
          <LoadFailed onRetry={() => setFailed(false)} />
          <TextButton text={t('back')} onPress={service.goBack} />
        </View>
      ) : (
        <WebView
          source={{ uri: page }}
          onError={() => setFailed(true)}
          onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url, page)}
          onNavigationStateChange={({ url }) => visit(url)}
        />
      )}
    </ContainerSafeAreaViewWrap>
  )
}

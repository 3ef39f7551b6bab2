import { useEffect, useRef, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import type { RootState } from '@/state/slices'
import { WebView } from '@/widgets/base/WebView'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
import type { PaymentLink } from '../records'
import { mayLoad, meaningOf, pageOf } from './address'

interface PaymentParams {
  from: 'new_payment' | 'continue_payment' | 'continue_payment_detail'
  isReschedule?: boolean
  /** The ticket that is still to be paid. */
  data?: { booking_id: number; payment_link?: PaymentLink }
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.PAYMENT_WEBVIEW]: PaymentParams
  }
}

/** The booking that the page is opened for, with the way to its payment. */
function paidBooking({ from, data }: PaymentParams, { booking }: RootState) {
  const { createBookingLink, bookingResult } = booking
  if (from === 'continue_payment_detail') return { booking_id: data?.booking_id, link: data?.payment_link }
  if (from === 'continue_payment')
    return { booking_id: bookingResult.booking_id, link: bookingResult.payment_link }
  return { booking_id: createBookingLink.booking_id, link: createBookingLink.midtrans }
}

/** The payment service's page for one booking. Its addresses tell how the payment stands. */
export default function PaymentWebview({ route }: ScreenProps<typeof name.PAYMENT_WEBVIEW>) {
  const { params } = route
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const [{ booking_id, link }] = useState(() => paidBooking(params, getState()))
  const page = link?.redirect_url && link.token ? pageOf(link) : undefined
  // Web views report an address when it starts to load and once more when it is there.
  const handled = useRef('')
  const isLeaving = useRef(false)

  useEffect(() => {
    if (page) return
    const { t } = translator
    alert(t('oops'), t('somethingWrong'), [{ text: t('close_panel'), onPress: service.goBack }])
  }, [])

  function visit(url: string) {
    if (url === handled.current || isLeaving.current) return
    handled.current = url
    const meaning = meaningOf(url)
    if (meaning === 'finished') {
      isLeaving.current = true
      service.pop()
    } else if (meaning === 'outcome')
      dispatch(
        booking.getBookingResult({ booking_id, cb: ({ data }) => showResult(data, params.isReschedule) }),
      )
  }

  return (
    <ContainerSafeAreaViewWrap>
      {page && (
        <WebView
          source={{ uri: page }}
          onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url, page)}
          onNavigationStateChange={({ url }) => visit(url)}
        />
      )}
    </ContainerSafeAreaViewWrap>
  )
}

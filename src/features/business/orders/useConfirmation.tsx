import { type ComponentProps, useRef, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { type BookingDecision, booking } from '@/features/booking/order/actions'
import type { MerchantOrder } from '@/features/booking/records'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { businessAccount } from '../account/actions'
import { useGoogleAccount } from '../google/useGoogleAccount'

type Opened =
  NonNullable<ComponentProps<typeof ConfirmationSheet>['ref']> extends React.Ref<infer Handle>
    ? Handle
    : never

/** Confirming an order; `refresh` shows what has become of it. What starts it, the order that is being confirmed, and the sheets that the screen draws. */
export function useConfirmation(refresh: () => void, onSuccessClosed?: () => void) {
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { getState } = useStore<RootState>()
  const emailOfOwner = () => selectors.getMerchantData(getState()).email ?? ''
  const [chosen, setChosen] = useState<MerchantOrder>()
  /** The next order may be looked at while this one is on its way. */
  const [sent, setSent] = useState<MerchantOrder>()
  const waiting = useRef<MerchantOrder>(undefined)
  const { isBusy, sending } = useSending()
  const askSheet = useRef<Opened>(null)
  const successSheet = useRef<SheetHandle>(null)
  const { t, tCA } = translator

  // The alert names the owner's address, and a push message opens the order without the dashboard.
  useDidMount(() => emailOfOwner() || dispatch(businessAccount.getMerchant()))

  function send(order: MerchantOrder, way: Partial<BookingDecision>) {
    const { booking_id, experience } = order
    const { experience_id } = experience
    setSent(order)
    waiting.current = order
    dispatch(
      booking.manageBooking({
        filter: { booking_id, status: 'confirmed', experience_id, ...way },
        refresh,
        ...sending,
        cb(reply) {
          if (!isAccepted(reply)) return askForGoogle()
          refresh()
          whenInFront(
            () => successSheet.current?._onOpen(),
            () => tellSuccess(tCA('order_confirmed_successfully')),
          )
        },
      }),
    )
  }

  /** Links of online meetings are made in the business's Google calendar. */
  const askForGoogle = () =>
    alert(tCA('oops'), t('error_google_signin') + emailOfOwner(), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('login'), onPress: google.renew },
    ])

  const google = useGoogleAccount(({ tokens, profile }) =>
    send(waiting.current!, {
      url_type: 'automatic',
      refresh_token: tokens?.refresh_token,
      email: profile?.email,
    }),
  )

  return {
    confirm(order: MerchantOrder) {
      const { url_type: urlType, need_setup_url: needSetupUrl } = order.experience
      setChosen(order)
      askSheet.current?._onOpen({ bookingId: order.booking_id, urlType, needSetupUrl })
    },
    /** The id of the order whose confirmation is on its way. */
    confirming: isBusy || google.isConnecting ? sent?.booking_id : undefined,
    sheets: (
      <>
        <ConfirmationSheet
          ref={askSheet}
          title={t('are_you_sure_want_to_confirm_this_order')}
          desc={`${chosen?.customer.name}\n${t('by_confirming_ticket_and_access_will_be_forward_to_dovuzezez')}`}
          titleStyle={{ textAlign: 'center' }}
          descStyle={{ textAlign: 'center' }}
          textButtonTop={tCA('confirm2')}
          textButtonBottom={tCA('cancel2')}
          isLoading={isBusy || google.isConnecting}
          onSubmit={(_, location) => send(chosen!, location ? { location } : { url_type: 'automatic' })}
        />
        <SuccessPopUpSheet
          ref={successSheet}
          withCloseButton
          title={tCA('order_confirmed_successfully')}
          desc={`${sent?.customer.name}\n${t('ticket_and_access_will_be_forward_to_dovuzezez')}`}
          closeFnc={onSuccessClosed}
        />
      </>
    ),
  }
}

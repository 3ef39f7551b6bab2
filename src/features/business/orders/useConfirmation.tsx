import { type ComponentProps, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { type BookingDecision, booking } from '@/features/booking/order/actions'
import type { MerchantOrder } from '@/features/booking/records'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { businessAccount } from '../account/actions'
import { useGoogleAccount } from '../google/useGoogleAccount'

type Opened =
  NonNullable<ComponentProps<typeof ConfirmationSheet>['ref']> extends React.Ref<infer Handle>
    ? Handle
    : never

/**
 * Lets a business confirm an order. Returns the function that begins it, the id of the order that is being
 * confirmed, and the sheets for the screen to draw. `refresh` loads the order or the list again.
 */
export function useConfirmation(refresh: () => void, onSuccessClosed?: () => void) {
  const dispatch = useDispatch()
  const { email = '' } = useSelector(selectors.getMerchantData)
  const [order, setOrder] = useState<MerchantOrder>()
  const { isBusy, sending } = useSending()
  const askSheet = useRef<Opened>(null)
  const successSheet = useRef<SheetHandle>(null)
  const { t, tCA } = translator

  // The dashboard loads the owner's data, but a push message can open an order without it.
  useDidMount(() => email || dispatch(businessAccount.getMerchant({ isSilent: true })))

  function send(way: Partial<BookingDecision>) {
    const { booking_id, experience } = order!
    const { experience_id } = experience
    dispatch(
      booking.manageBooking({
        filter: { booking_id, status: 'confirmed', experience_id, ...way },
        refresh,
        ...sending,
        cb(reply) {
          if (!isAccepted(reply)) return askForGoogle()
          successSheet.current?._onOpen()
          refresh()
        },
      }),
    )
  }

  /** Asks for a new sign-in with Google, whose calendar makes the links of online meetings. */
  const askForGoogle = () =>
    alert(tCA('oops'), t('error_google_signin') + email, [
      { text: t('cancel'), style: 'cancel' },
      { text: t('login'), onPress: google.renew },
    ])

  const google = useGoogleAccount(({ tokens, profile }) =>
    send({ url_type: 'automatic', refresh_token: tokens?.refresh_token, email: profile?.email }),
  )
  const isConfirming = isBusy || google.isConnecting

  return {
    confirm(next: MerchantOrder) {
      const { url_type: urlType, need_setup_url: needSetupUrl } = next.experience
      setOrder(next)
      askSheet.current?._onOpen({ bookingId: next.booking_id, urlType, needSetupUrl })
    },
    /** The id of the order that is being confirmed. */
    confirming: isConfirming ? order?.booking_id : undefined,
    sheets: (
      <>
        <ConfirmationSheet
          ref={askSheet}
          title={t('are_you_sure_want_to_confirm_this_order')}
          desc={t('by_confirming_ticket_and_access_will_be_forward_to_dovuzezez')}
          titleStyle={{ textAlign: 'center' }}
          descStyle={{ textAlign: 'center' }}
          textButtonTop={tCA('confirm2')}
          textButtonBottom={tCA('cancel2')}
          isLoading={isConfirming}
          onSubmit={(_, location) => send(location ? { location } : { url_type: 'automatic' })}
        />
        <SuccessPopUpSheet
          ref={successSheet}
          withCloseButton
          title={tCA('order_confirmed_successfully')}
          desc={t('ticket_and_access_will_be_forward_to_dovuzezez')}
          closeFnc={onSuccessClosed}
        />
      </>
    ),
  }
}

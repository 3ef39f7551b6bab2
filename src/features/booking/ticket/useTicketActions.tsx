import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { error } from '@/state/error'
import { selectors } from '@/state/selectors'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { booking } from '../order/actions'
import type { TicketItem } from '../records'
import type { TicketHandlers } from './CardMyTicketListCell'
import { cancelledTicket } from './slice'

type Opened = Parameters<typeof ConfirmationSheet>[0]['ref'] extends React.Ref<infer Handle> | undefined
  ? Handle
  : never

/** The screen's list of tickets. */
interface Tickets {
  refresh(): void
  setItems(change: (rows: (TicketItem | string)[]) => (TicketItem | string)[]): void
}

/** Cancels and moves bookings from a list. Returns the props for its cards and the sheets to draw. */
export function useTicketActions({ refresh, setItems }: Tickets) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const appLanguage = useSelector(selectors.appLanguage)
  const cancelSheet = useRef<Opened>(null)
  const successSheet = useRef<SheetHandle>(null)
  const [moved, setMoved] = useState<number>()
  const { t, tCA } = translator

  // Both handlers stay the same functions, so that a list that grows doesn't draw all of its cards again.
  const onPressCancel: TicketHandlers['onPressCancel'] = useCallback(
    (bookingId, cancellation_policy) => () =>
      cancelSheet.current?._onOpen({ bookingId, cancellation_policy }),
    [],
  )

  const cancel = (booking_id: number, cancel_reason?: string) =>
    dispatch(
      booking.manageBooking({
        filter: { booking_id, status: 'cancel', cancel_reason },
        refresh,
        cb(reply) {
          if (!isAccepted(reply)) {
            const { message = '' } = reply.error ?? {}
            dispatch(error.addErrorAction({ originAction: null, errMessage: message, errCode: reply.code }))
            return
          }
          setItems((rows) =>
            rows.map((row) =>
              typeof row !== 'string' && row.booking_id === booking_id ? cancelledTicket(row) : row,
            ),
          )
          successSheet.current?._onOpen()
        },
      }),
    )

  const onPressReschedule: TicketHandlers['onPressReschedule'] = useCallback(
    (oldBookingId, experienceId, adult_participant, child_participant) => () =>
      dispatch(
        experience.getExperienceCalendar({
          experienceId,
          onStart: () => setMoved(oldBookingId),
          onDone: () => setMoved(undefined),
          cb({ data }) {
            if (!navigation.isFocused()) return
            service.push(name.CALENDAR_LIST, {
              from: 'reschedule',
              disabledDays: data?.disabled_days,
              ...{ experienceId, oldBookingId, adult_participant, child_participant },
            })
          },
        }),
      ),
    [dispatch, navigation],
  )

  return {
    cardProps: (data: TicketItem) => ({
      data,
      onPressCancel,
      onPressReschedule,
      isLoadingReschedule: moved === data.booking_id,
    }),
    sheets: (
      <>
        <ConfirmationSheet
          ref={cancelSheet}
          isCancellation
          appLanguage={appLanguage}
          title={t('are_you_sure_want_to_cancel')}
          textButtonTop={tCA('yes_sure')}
          textButtonBottom={tCA('no')}
          onSubmit={(id, reason) => cancel(Number(id), reason)}
        />
        <SuccessPopUpSheet
          ref={successSheet}
          withCloseButton
          title={t('order_successfully_cancel')}
          desc={t('funds_have_been_forward_reject')}
        />
      </>
    ),
  }
}

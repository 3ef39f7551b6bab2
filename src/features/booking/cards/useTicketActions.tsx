import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { alert } from '@/platform/alert'
import { error } from '@/state/error'
import { selectors } from '@/state/selectors'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { booking } from '../order/actions'
import type { TicketItem } from '../records'
import { myTicket } from '../ticket/actions'
import { cancelledTicket } from '../ticket/slice'
import type { TicketHandlers } from './CardMyTicketListCell'

type Opened = Parameters<typeof ConfirmationSheet>[0]['ref'] extends React.Ref<infer Handle> | undefined
  ? Handle
  : never

/** The list that the screen holds. */
interface Tickets {
  refresh(): void
  setItems(change: (rows: (TicketItem | string)[]) => (TicketItem | string)[]): void
}

/** Cancelling and moving a booking from a list: what the cards need, and the sheets that the screen draws. */
export function useTicketActions({ refresh, setItems }: Tickets) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const appLanguage = useSelector(selectors.appLanguage)
  // One cancellation at a time: a second one would be dropped, and the first one's success taken for it.
  const isDeciding = useSelector(selectors.isLoadingManageBooking)
  const cancelSheet = useRef<Opened>(null)
  const successSheet = useRef<SheetHandle>(null)
  const [moved, setMoved] = useState<number>()
  const [cancelled, setCancelled] = useState<number>()
  const [isMove, setMove] = useState(false)
  const [isMoveCancelled, setMoveCancelled] = useState(false)
  const { t, tCA } = translator

  // Both stay the same, so that a list which only grows doesn't draw all of its cards again.
  const onPressCancel: TicketHandlers['onPressCancel'] = useCallback(
    (bookingId, cancellation_policy, isMove) => () => {
      setMove(isMove)
      cancelSheet.current?._onOpen({ bookingId, cancellation_policy })
    },
    [],
  )

  /** Once the organizer has confirmed the new date, no other ticket is left: nobody meant to give that up. */
  const onSubmitCancel = (bookingId: number, reason?: string) =>
    isMove
      ? dispatch(
          myTicket.getMyTicketDetail({
            bookingId,
            onStart: () => setCancelled(bookingId),
            onDone: () => setCancelled(undefined),
            cb({ data }) {
              if (data?.[0]?.status !== 'confirmed') return cancel(bookingId, reason)
              refresh()
              alert(t('new_date_confirmed'), t('nothing_canceled'), [{ text: 'OK' }])
            },
          }),
        )
      : cancel(bookingId, reason)

  const cancel = (booking_id: number, cancel_reason?: string) =>
    dispatch(
      booking.manageBooking({
        filter: { booking_id, status: 'cancel', cancel_reason },
        refresh,
        onStart: () => setCancelled(booking_id),
        onDone: () => setCancelled(undefined),
        cb(reply) {
          if (!isAccepted(reply))
            dispatch(
              error.addErrorAction({
                originAction: null,
                errMessage: reply.error?.message ?? '',
                errCode: reply.code,
              }),
            )
          else {
            setItems((rows) =>
              rows.map((row) =>
                typeof row !== 'string' && row.booking_id === booking_id ? cancelledTicket(row) : row,
              ),
            )
            setMoveCancelled(isMove)
            whenInFront(
              () => successSheet.current?._onOpen(),
              () => tellSuccess(t(isMove ? 'only_new_date_canceled' : 'order_successfully_cancel')),
            )
          }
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
      isLoadingCancel: cancelled === data.booking_id,
    }),
    sheets: (
      <>
        <ConfirmationSheet
          ref={cancelSheet}
          isCancellation
          appLanguage={appLanguage}
          title={t(isMove ? 'are_you_sure_want_to_cancel_new_date' : 'are_you_sure_want_to_cancel')}
          textButtonTop={tCA('yes_sure')}
          textButtonBottom={tCA('no')}
          isLoading={isDeciding}
          onSubmit={(id, reason) => onSubmitCancel(Number(id), reason)}
        />
        <SuccessPopUpSheet
          ref={successSheet}
          withCloseButton
          title={t('order_successfully_cancel')}
          desc={`${isMoveCancelled ? `${t('only_new_date_canceled')}. ` : ''}${t('funds_have_been_forward_reject')}`}
        />
      </>
    ),
  }
}

import { firstError } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { types } from '@/state/types'
import { isOutcome, unsettled } from '@/state/unsettled'
import { issuedTickets, myTicket } from '../ticket/actions'
import { type BookingDecision, booking, registerBooking } from './actions'
import { showResult } from './result'

/** What the server says when balance, voucher or an earlier ticket cover everything. */
const nothingToPay = 'No Payment Needed'

/** The counts of the business's dashboard follow each of its decisions. */
const reloadDashboard = { type: types.GET_DASHBOARD_DATA }

/** The list from which somebody decided changes at once. */
function decided({ booking_id, status, experience_id }: BookingDecision, from: string) {
  if (status === 'cancel')
    return from === 'dashboard'
      ? myTicket.cancelMyTicketDashboardToggle({ booking_id })
      : myTicket.cancelMyTicketToggle({ booking_id })
  if (status === 'confirmed')
    return booking.confirmBookingToggle({ booking_id, experience_id: experience_id! })
  return status === 'rejected'
    ? booking.rejectBookingToggle({ booking_id })
    : booking.refundBookingToggle({ booking_id })
}

/** The organizer's Google account has to be connected again. */
const asksForGoogle = ['450', '401']

export const bookingSlice = registerBooking({
  createBooking: {
    done({ data }, { payload: { isReschedule } }, { dispatch, isInFront }) {
      dispatch(unsettled.settle({ payment: 'order' }))
      // Who has left meanwhile finds the order among the tickets.
      if (!isInFront()) return
      if (data?.message === nothingToPay)
        dispatch(
          booking.getBookingResult({
            booking_id: data.booking_id,
            cb: () => showResult({ booking_status: 'complete_payment' }, isReschedule),
          }),
        )
      else service.push(name.PAYMENT_WEBVIEW, { from: 'new_payment', isReschedule })
    },
    refused(reply, { payload }, { dispatch }) {
      if (!isOutcome(reply)) return
      dispatch(unsettled.settle({ payment: 'order' }))
      payload.refresh?.()
      // The same order can only be refused again.
      return { noRetry: true }
    },
  },
  getBookingResult: {
    refused(reply, { payload: { onUnknown } }) {
      if (!onUnknown || !isOutcome(reply)) return
      onUnknown()
      return { isSilent: true }
    },
  },
  manageBooking: {
    done(reply, { payload: { filter, from, cb } }, { dispatch }) {
      dispatch(decided(filter, from))
      cb?.(reply)
      if (filter.status !== 'cancel') return void dispatch(reloadDashboard)
      // A traveller has tickets instead, and may have no business at all.
      dispatch(myTicket.getMyTicketDashboard())
      // The tab lies below the list, and must not offer the ticket any longer.
      if (from !== 'dashboard') dispatch(myTicket.getMyTicketListDashboard({ filter: issuedTickets }))
    },
    refused(reply, { payload }) {
      payload.refresh?.()
      if (!asksForGoogle.includes(String(firstError(reply)))) return
      payload.cb?.(reply)
      return { type: types.MANAGE_BOOKING_AUTH_FAIL }
    },
  },
  manageComplaint: {
    done(_, { payload: { bookingId } }, { dispatch }) {
      dispatch(booking.complaintBookingToggle({ booking_id: bookingId }))
      dispatch(reloadDashboard)
    },
    refused: (_, { payload }) => void payload.refresh?.(),
  },
})

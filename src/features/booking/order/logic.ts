import { firstError, isOutcome, type Refusal } from '@/api/reply'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { types } from '@/state/types'
import { unsettled } from '@/state/unsettled'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { myTicket } from '../ticket/actions'
import { booking, registerBooking } from './actions'
import { showResult } from './result'

/** Who has gone back while the order was sent goes on with it there, before placing it again. */
const onTheWay: (string | undefined)[] = [
  name.ORDER_CONFIRMATION,
  name.LIST_BOOKING_EXPERIENCE,
  name.DOVUZEZEZ_DETAIL_EXPERIENCE,
]

/** What the server says when balance, voucher or an earlier ticket cover everything. */
const nothingToPay = 'No Payment Needed'

/** The counts of the business's dashboard follow each of its decisions. */
const reloadDashboard = { type: types.GET_DASHBOARD_DATA }

/** The organizer's Google account has to be connected again. */
const asksForGoogle = ['450', '401']

/** The screen goes on by itself, and nobody has to read why. */
function goOn(reply: Refusal, next?: () => void) {
  if (!next || !isOutcome(reply)) return
  next()
  return { isSilent: true }
}

export const bookingSlice = registerBooking({
  getBookingConfirmation: {
    // What is sold out stays so, and the screen can ask again by itself.
    refused: (reply, { payload }) => goOn(reply, payload.onRefused) ?? { noRetry: isOutcome(reply) },
  },
  createBooking: {
    done({ data }, { payload: { body, isReschedule } }, { dispatch, isInFront }) {
      const settle = () => dispatch(unsettled.settle(body))
      const isPaid = data?.message === nothingToPay
      if (!isInFront() && !onTheWay.includes(service.getCurrentRoute())) {
        // Who has left for something else finds the order among the tickets, and must not place it again.
        tellSuccess(translator.tCA(isPaid ? 'payment_successful' : 'waiting_payment'))
        return settle()
      }
      if (isPaid)
        dispatch(
          booking.getBookingResult({
            booking_id: data.booking_id,
            cb() {
              // Before that, nobody has been told that the balance has paid.
              settle()
              showResult({ booking_status: 'complete_payment' }, isReschedule)
            },
          }),
        )
      else {
        settle()
        service.push(name.PAYMENT_WEBVIEW, { from: 'new_payment', isReschedule })
      }
    },
    refused(reply, { payload }, { dispatch }) {
      if (!isOutcome(reply)) return
      dispatch(unsettled.settle(payload.body))
      payload.refresh?.(reply)
      // The same order can only be refused again.
      return { noRetry: true }
    },
  },
  getBookingResult: { refused: (reply, { payload }) => goOn(reply, payload.onUnknown) },
  manageBooking: {
    done(reply, { payload: { filter, cb } }, { dispatch }) {
      cb?.(reply)
      if (filter.status !== 'cancel') return void dispatch(reloadDashboard)
      // A traveller has tickets instead, and may have no business at all.
      const { booking_id } = filter
      dispatch(myTicket.cancelMyTicketToggle({ booking_id }))
      dispatch(myTicket.cancelMyTicketDashboardToggle({ booking_id }))
      dispatch(myTicket.getMyTicketDashboard())
    },
    refused(reply, { payload }) {
      payload.refresh?.()
      // What has been decided meanwhile can only be refused again.
      if (!asksForGoogle.includes(String(firstError(reply)))) return { noRetry: isOutcome(reply) }
      payload.cb?.(reply)
      return { type: types.MANAGE_BOOKING_AUTH_FAIL }
    },
  },
  manageComplaint: {
    done: (_, __, { dispatch }) => void dispatch(reloadDashboard),
    refused: (reply) => ({ noRetry: isOutcome(reply) }),
  },
})

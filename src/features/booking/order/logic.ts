import { firstError, isOutcome } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { types } from '@/state/types'
import { tellLost } from '@/widgets/overlays/tellLost'
import { myTicket } from '../ticket/actions'
import { voucher } from '../voucher/actions'
import { booking, registerBooking } from './actions'
import { showResult } from './result'

/** What the server says when balance, voucher or an earlier ticket cover everything. */
const nothingToPay = 'No Payment Needed'

/** The counts of the business's dashboard follow each of its decisions. */
const reloadDashboard = { type: types.GET_DASHBOARD_DATA }

/** The organizer's Google account has to be connected again. */
const asksForGoogle = ['450', '401']

const tellOrderLost = () =>
  tellLost('view_booking_list', () => service.push(name.MYTICKET_LIST, { statusCode: 'all' }))

export const bookingSlice = registerBooking(
  {
    getBookingConfirmation: {
      refused(reply, { payload }, { dispatch }) {
        if (!isOutcome(reply)) return
        // A voucher that has ended, or doesn't fit what was chosen since, must not keep anybody from ordering.
        if (payload.coupon_code) {
          const cb = () => dispatch(voucher.setSelectedVoucher(null))
          dispatch(booking.getBookingConfirmation({ ...payload, coupon_code: undefined, cb }))
        }
        // What is sold out stays so, and the screen can ask again by itself.
        return { noRetry: true }
      },
    },
    createBooking: {
      done({ data }, { payload: { isReschedule } }, { dispatch }) {
        if (data?.message !== nothingToPay)
          return service.push(name.PAYMENT_WEBVIEW, { from: 'new_payment', isReschedule })
        const { booking_id } = data
        const onDone = () => showResult({ booking_status: 'complete_payment' }, isReschedule)
        dispatch(booking.getBookingResult({ booking_id, onDone }))
      },
      refused(reply) {
        // The same order can only be refused again. A server that breaks down while it works may have placed it.
        if (reply.code < 500) return { noRetry: true }
        tellOrderLost()
        return { isSilent: true }
      },
    },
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
  },
  { types: types.CREATE_BOOKING_ERROR, work: tellOrderLost },
)

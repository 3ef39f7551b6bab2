import { firstError, isFinal, mayHaveArrived } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { error } from '@/state/error'
import { types } from '@/state/types'
import { tellUncertain } from '@/widgets/overlays/tellUncertain'
import { myTicket } from '../ticket/actions'
import { voucher } from '../voucher/actions'
import { booking, registerBooking } from './actions'
import { showResult } from './result'

/** What the server says when balance, voucher or an earlier ticket cover everything. */
const nothingToPay = 'No Payment Needed'

/** Handled by the business feature, which imports this one: loads the numbers of its dashboard again. */
const reloadDashboard = { type: types.GET_DASHBOARD_DATA, payload: { isSilent: true } }

/** Error codes which mean that the organizer's Google account has to be connected again. */
const asksForGoogle = ['450', '401']

const tellOrderLost = () =>
  tellUncertain('view_booking_list', () => service.push(name.MYTICKET_LIST, { statusCode: 'all' }))

export const bookingSlice = registerBooking(
  {
    getBookingConfirmation: {
      refused(reply, { payload }, { dispatch }) {
        if (!isFinal(reply)) return
        // If the voucher has ended or no longer fits the order, the price is asked for without it.
        if (payload.coupon_code) {
          const cb = () => dispatch(voucher.setSelectedVoucher(null))
          dispatch(booking.getBookingConfirmation({ ...payload, coupon_code: undefined, cb }))
        }
        // The error panel offers no retry: the same order would be refused again.
        return { noRetry: true }
      },
    },
    createBooking: {
      done({ data }, { payload: { isReschedule } }, { dispatch }) {
        if (data?.message !== nothingToPay)
          return service.push(name.PAYMENT_WEBVIEW, { from: 'new_payment', isReschedule })
        const { booking_id } = data
        const onDone = () => {
          showResult({ booking_status: 'complete_payment' }, isReschedule)
          // The order is paid, even if its details can't be loaded.
          dispatch(error.clear())
        }
        dispatch(booking.getBookingResult({ booking_id, onDone }))
      },
      refused(reply) {
        // The same order would be refused again.
        if (!mayHaveArrived(reply)) return { noRetry: true }
        tellOrderLost()
        return { isSilent: true }
      },
    },
    manageBooking: {
      done(reply, { payload: { filter, cb } }, { dispatch }) {
        cb?.(reply)
        if (filter.status !== 'cancel') return void dispatch(reloadDashboard)
        // Only travellers cancel: their tickets are updated, and they may have no business with a dashboard.
        const { booking_id } = filter
        dispatch(myTicket.cancelMyTicketToggle({ booking_id }))
        dispatch(myTicket.cancelMyTicketDashboardToggle({ booking_id }))
        dispatch(myTicket.getMyTicketDashboard({ isSilent: true }))
      },
      refused(reply, { payload }) {
        payload.refresh?.()
        // The server would refuse the same decision again, so the error panel offers no retry.
        if (!asksForGoogle.includes(String(firstError(reply)))) return { noRetry: isFinal(reply) }
        payload.cb?.(reply)
        return { type: types.MANAGE_BOOKING_AUTH_FAIL }
      },
    },
    manageComplaint: {
      done: (_, __, { dispatch }) => void dispatch(reloadDashboard),
      refused: (reply) => ({ noRetry: isFinal(reply) }),
    },
  },
  { types: types.CREATE_BOOKING_ERROR, work: tellOrderLost },
)

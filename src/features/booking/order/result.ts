import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import type { BookingResult } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SUCCESS_PAYMENT]: { isReschedule?: boolean }
    [name.FAILED_PAYMENT]: { isReschedule?: boolean }
    /** `isFromBookingPayment`: the payment page was open before, so a transfer shows its account number. */
    [name.WAITING_PAYMENT]: { isReschedule?: boolean; isFromBookingPayment?: boolean }
  }
}

/** A paid booking may be confirmed already when the traveller comes back from the payment page. */
const paid: unknown[] = ['complete_payment', 'confirmed', 'completed']
const open: unknown[] = ['pending_payment', 'new']
export const isOpen = ({ booking_status }: Partial<BookingResult>) => open.includes(booking_status)

/** Opens the result and closes the steps of the order, so that "back" leads to the tickets. */
export function showResult(result: Partial<BookingResult> = {}, isReschedule?: boolean) {
  const tickets = [name.MYTICKET_DASHBOARD] as const
  if (paid.includes(result.booking_status))
    service.dispatch(reset([...tickets], [name.SUCCESS_PAYMENT, { isReschedule }]))
  else if (isOpen(result))
    service.dispatch(
      reset([...tickets], [name.WAITING_PAYMENT, { isFromBookingPayment: true, isReschedule }]),
    )
  else service.dispatch(reset([...tickets], [name.FAILED_PAYMENT, { isReschedule }]))
}

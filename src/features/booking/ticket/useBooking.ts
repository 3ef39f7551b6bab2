import { useSelector } from 'react-redux'
import { useReturn } from '@/navigation/useRefocus'
import type { RootState } from '@/state/slices'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import type { BookingRecord } from '../records'
import { myTicket } from './actions'

/** The tickets of one booking. Stored ones show until the server has answered, and without a network. */
export function useBooking(bookingId: number | string) {
  const answer = useAnswer<BookingRecord[]>((callbacks) =>
    myTicket.getMyTicketDetail({ bookingId, ...callbacks }),
  )
  const stored = useSelector((root: RootState) => root.my_ticket.ticketsAtHand)
  const booking_id = Number(bookingId)
  const tickets =
    answer.data?.map((ticket) => ({ ...ticket, booking_id })) ??
    stored.filter((ticket) => ticket.booking_id === booking_id)
  // Silent if stored tickets show: at an entrance without a network, no error must cover the ticket's code.
  useDidMount(() => answer.load(undefined, tickets.length > 0))
  // The booking may have been paid on the payment page or in the bank's app; nobody shall pay it twice.
  useReturn(answer.refresh)
  return { tickets, load: answer }
}

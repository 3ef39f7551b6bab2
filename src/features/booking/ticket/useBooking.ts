import { useSelector } from 'react-redux'
import { useReturn } from '@/navigation/useRefocus'
import type { RootState } from '@/state/slices'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import type { BookingRecord } from '../records'
import { myTicket } from './actions'

/**
 * The tickets of one booking. Until the server has answered, those that are stored of it show: they are needed where
 * there is no network.
 */
export function useBooking(bookingId: number | string) {
  const answer = useAnswer<BookingRecord[]>((callbacks) =>
    myTicket.getMyTicketDetail({ bookingId, ...callbacks }),
  )
  const stored = useSelector((root: RootState) => root.my_ticket.ticketsAtHand)
  const booking_id = Number(bookingId)
  const tickets =
    answer.data?.map((ticket) => ({ ...ticket, booking_id })) ??
    stored.filter((ticket) => ticket.booking_id === booking_id)
  // At a gate without a network the code is what counts, not that it could not be loaded again.
  useDidMount(() => answer.load(undefined, tickets.length > 0))
  // It may have been paid meanwhile, on the payment page or in the bank's app: nobody shall pay twice.
  useReturn(answer.refresh)
  return { tickets, load: answer }
}

import { useSelector } from 'react-redux'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { type Filter, isSameFilter } from '../list/listFilter'
import { useBookingFilter } from '../list/useBookingFilter'
import type { TicketItem, TicketList } from '../records'
import { myTicket } from '../ticket/actions'
import { rowsOf } from '../ticket/slice'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MYTICKET_LIST]: { statusCode?: string; statusText?: string }
  }
}

/** The first text is shown as it is written, the others with a capital for each word. */
const statuses: [status: string, text: TextKey][] = [
  ['all', 'all_order_states'],
  ['confirmed', 'purchase_success'],
  ['pending_payment', 'waiting_for_payment'],
  ['complete_payment', 'waiting_for_confirmation'],
  ['complete', 'order_completed'],
  ['cancel', 'order_cancelled'],
  ['reschedule', 'reschedule'],
  ['complain', 'order_complained'],
]

export const ticketStatusFilter = () =>
  statuses.map(([status, text], i) => ({ status, text: i ? translator.tCA(text) : translator.t(text) }))

export function useMyTicketList({ params = {} }: ScreenProps<typeof name.MYTICKET_LIST>['route']) {
  const stored = useSelector(selectors.myTicketList)
  const isStored = (filter: Filter) => stored.data.length > 0 && isSameFilter(filter, stored.filter)
  const booked = useSelector(selectors.dovuzezezExperienceListMaster)
  const filter = { status: params.statusCode, experienceId: 'all' as const }
  const list = useBookingFilter<TicketItem, TicketList>(
    { filter, labels: { status: params.statusText }, isStored: isStored(filter) },
    (question, isMore) => (isMore ? myTicket.getMyTicketListMore : myTicket.getMyTicketList)(question),
    ({ bookings }) => rowsOf(bookings),
    myTicket.getDovuzezezExperienceMaster,
  )
  return {
    ...list,
    // The stored tickets show until the server has answered, and without a network.
    items: !list.isLoaded && isStored(list.filter) ? rowsOf(stored.data) : list.items,
    experiences: [{ experience_id: 'all' as const, name: translator.tCA('all_business') }, ...booked],
  }
}

import { useDispatch, useSelector } from 'react-redux'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { myTicket } from '../ticket/actions'
import { useBookingFilter } from '../useBookingFilter'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MYTICKET_LIST]: { statusCode?: string; statusText?: string }
  }
}

/** The texts with capitals, apart from the first. */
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
  const dispatch = useDispatch()
  const { data: months } = useSelector(selectors.myTicketList)
  const booked = useSelector(selectors.dovuzezezExperienceListMaster)
  const { tCA } = translator
  const list = useBookingFilter(
    {
      filter: { status: params.statusCode, experienceId: 'all' },
      labels: { status: params.statusText, experience: tCA('all_experience') },
    },
    {
      list: 'myTicketList',
      status: (root) => root.my_ticket.statusGetMyTicketList,
      statusMore: (root) => root.my_ticket.statusGetMyTicketListMore,
      more: () => void dispatch(myTicket.getMyTicketListMore()),
    },
    (filter, cb) => {
      dispatch(myTicket.getMyTicketList({ filter, cb }))
      dispatch(myTicket.getDovuzezezExperienceMaster())
    },
  )
  return {
    ...list,
    rows: list.isAnswered ? months.flatMap((month) => [month.month_name, ...month.data]) : [],
    experiences: [{ experience_id: 'all' as const, name: tCA('all_business') }, ...booked],
  }
}

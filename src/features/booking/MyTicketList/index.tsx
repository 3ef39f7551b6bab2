import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { BookingList } from '../list/BookingList'
import { CardMyTicketListCell } from '../ticket/CardMyTicketListCell'
import { useTicketActions } from '../ticket/useTicketActions'
import { ticketStatusFilter, useMyTicketList } from './useMyTicketList'

export default function MyTicketList({ route }: ScreenProps<typeof name.MYTICKET_LIST>) {
  const list = useMyTicketList(route)
  const { cardProps, sheets } = useTicketActions(list)
  const { t, tCA } = translator
  const { status } = list.filter
  return (
    <BookingList
      list={list}
      statuses={ticketStatusFilter()}
      allExperiences={tCA('all_experience')}
      idOf={({ booking_id }) => booking_id}
      renderCard={(item) => <CardMyTicketListCell {...cardProps(item)} withMarginBottom12 />}
      empty={{
        title: t(status ? 'there_is_no_order_list_for_this_status' : 'you_dont_have_an_order'),
        subTitle: t(status ? 'try_to_find_another_status' : 'lets_explore_interesting_experience'),
      }}
    >
      {sheets}
    </BookingList>
  )
}

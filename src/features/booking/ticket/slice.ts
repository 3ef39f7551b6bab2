import { translator } from '@/i18n'
import { type HeldList, heldList, noList } from '@/state/heldList'
import type { Status } from '@/state/slices'
import { type Filter, isSameFilter, type ListQuestion } from '../list/listFilter'
import type {
  BookedExperienceOption,
  BookingRecord,
  TicketItem,
  TicketList,
  TicketMonthSection,
  TicketSummary,
} from '../records'

/** Tickets that can be read without a network, with the filter that they were asked for with. */
interface StoredTickets extends HeldList<TicketMonthSection> {
  filter?: Filter
}

export const initial = {
  message: '' as unknown,
  statusGetMyTicketDashboard: '' as Status,
  myTicketDashboard: {} as Partial<TicketSummary>,
  myTicketList: noList() as StoredTickets,
  /** The ticket tab's own list. */
  myTicketListDashboard: noList() as StoredTickets,
  statusGetDovuzezezExperienceMaster: '' as Status,
  dovuzezezExperienceListMaster: [] as BookedExperienceOption[],
  /** The tickets of the booking that was asked for last; 0 before any has been. */
  myTicketDetail: 0 as BookingRecord[] | 0,
  /** Those of the bookings asked for lately, the last one first: any may be needed at a gate without a network. */
  ticketsAtHand: [] as BookingRecord[],
}

export type MyTicketSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    my_ticket: MyTicketSlice
  }
}

/** A first page takes the place of what is stored; another one goes on with it if it follows. */
export function storedWith(held: StoredTickets, data: TicketList | undefined, question: ListQuestion) {
  const { filter, page = 1 } = question
  if (page === 1) return { ...heldList(data, data?.bookings), filter }
  if (page !== held.meta.nextPage || !isSameFilter(filter, held.filter)) return held
  return { ...heldList(data, [...held.data, ...(data?.bookings ?? [])]), filter }
}

/** The months as headings of their tickets. */
export const rowsOf = (months: TicketMonthSection[]): (string | TicketItem)[] =>
  months.flatMap(({ month_name, data }) => [month_name, ...data])

/** What the server has accepted shows at once, before the list is loaded again. */
export const cancelledTicket = (ticket: TicketItem): TicketItem => ({
  ...ticket,
  status: 'cancel',
  status_name: translator.tCA('canceled'),
  can_cancel: !ticket.can_cancel,
  can_review: !ticket.can_review,
})
export const cancelled = (list: StoredTickets, booking_id: number): StoredTickets => ({
  ...list,
  data: list.data.map((month) => ({
    ...month,
    data: month.data.map((ticket) => (ticket.booking_id === booking_id ? cancelledTicket(ticket) : ticket)),
  })),
})

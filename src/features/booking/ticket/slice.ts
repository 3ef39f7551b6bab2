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

/** Tickets that are stored to be read without a network, and the filter that they were loaded with. */
interface StoredTickets extends HeldList<TicketMonthSection> {
  filter?: Filter
}

export const initial = {
  message: '' as unknown,
  statusGetMyTicketDashboard: '' as Status,
  myTicketDashboard: {} as Partial<TicketSummary>,
  myTicketList: noList() as StoredTickets,
  /** The list on the ticket tab. */
  myTicketListDashboard: noList() as StoredTickets,
  statusGetDovuzezezExperienceMaster: '' as Status,
  dovuzezezExperienceListMaster: [] as BookedExperienceOption[],
  /** The tickets of the booking that was loaded last; 0 if none has been. */
  myTicketDetail: 0 as BookingRecord[] | 0,
  /** The tickets of the bookings opened last, newest first, to show at an entrance without a network. */
  ticketsAtHand: [] as BookingRecord[],
}

export type MyTicketSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    my_ticket: MyTicketSlice
  }
}

/** A first page replaces the stored tickets. A later one is added if it is the next page of the same list. */
export function storedWith(held: StoredTickets, data: TicketList | undefined, question: ListQuestion) {
  const { filter, page = 1 } = question
  if (page === 1) return { ...heldList(data, data?.bookings), filter }
  if (page !== held.meta.nextPage || !isSameFilter(filter, held.filter)) return held
  return { ...heldList(data, [...held.data, ...(data?.bookings ?? [])]), filter }
}

/** The rows of a list: the name of each month as a heading, and its tickets below. */
export const rowsOf = (months: TicketMonthSection[]): (string | TicketItem)[] =>
  months.flatMap(({ month_name, data }) => [month_name, ...data])

/** Shows a ticket as cancelled before the list is loaded again. */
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

import { translator } from '@/i18n'
import { type HeldList, noList } from '@/state/heldList'
import type { Status } from '@/state/slices'
import type {
  BookedExperienceOption,
  BookingRecord,
  TicketBroadcast,
  TicketBroadcastDetail,
  TicketItem,
  TicketMonthSection,
  TicketSummary,
} from '../records'

export type TicketListHeld = HeldList<TicketMonthSection>

export const initial = {
  message: '' as unknown,
  statusGetMyTicketDashboard: '' as Status,
  myTicketDashboard: {} as Partial<TicketSummary>,
  statusGetMyTicketList: '' as Status,
  statusGetMyTicketListMore: '' as Status,
  myTicketList: noList<TicketMonthSection>(),
  statusGetMyTicketListDashboard: '' as Status,
  statusGetMyTicketListDashboardMore: '' as Status,
  /** The ticket tab's own list. */
  myTicketListDashboard: noList<TicketMonthSection>(),
  statusGetDovuzezezExperienceMaster: '' as Status,
  dovuzezezExperienceListMaster: [] as BookedExperienceOption[],
  statusGetMyTicketDetail: '' as Status,
  /** The tickets of one booking; 0 before any has been opened. */
  myTicketDetail: 0 as BookingRecord[] | 0,
  statusGetBroadcastTicketList: '' as Status,
  statusGetBroadcastTicketListMore: '' as Status,
  broadcastTicketList: noList<TicketBroadcast>(),
  statusGetBroadcastTicketDetail: '' as Status,
  broadcastTicketDetail: {} as Partial<TicketBroadcastDetail>,
}

export type MyTicketSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    my_ticket: MyTicketSlice
  }
}

/** A month that began on the held page goes on in the same section. */
export function joinMonths(held: TicketMonthSection[], next: TicketMonthSection[]) {
  const [last, first] = [held.at(-1), next[0]]
  if (!last || !first || last.month_name !== first.month_name) return [...held, ...next]
  return [...held.slice(0, -1), { ...last, data: [...last.data, ...first.data] }, ...next.slice(1)]
}

const changed = (
  list: TicketListHeld,
  booking_id: number,
  change: (ticket: TicketItem) => Partial<TicketItem>,
): TicketListHeld => ({
  ...list,
  data: list.data.map((month) => ({
    ...month,
    data: month.data.map((ticket) =>
      ticket.booking_id === booking_id ? { ...ticket, ...change(ticket) } : ticket,
    ),
  })),
})

/** What the server has accepted shows at once, before the list is loaded again. */
export const cancelled = (list: TicketListHeld, booking_id: number) =>
  changed(list, booking_id, ({ can_cancel, can_review }) => ({
    status: 'cancel',
    status_name: translator.tCA('canceled'),
    can_cancel: !can_cancel,
    can_review: !can_review,
  }))
export const reviewed = (list: TicketListHeld, booking_id: number) =>
  changed(list, booking_id, () => ({ can_review: false }))

import { feature } from '@/state/feature'
import { heldList, paginationLimit } from '@/state/heldList'
import { allBut } from '@/state/persistence'
import { types } from '@/state/types'
import { type ListFilter, sendFilter } from '../listFilter'
import type {
  BookedExperienceOption,
  BookingRecord,
  TicketBroadcastDetail,
  TicketBroadcastList,
  TicketList,
  TicketSummary,
} from '../records'
import { cancelled, initial, joinMonths, type MyTicketSlice, reviewed, type TicketListHeld } from './slice'

/** A booked slot, whose guests hear the same announcements. */
interface BookedSlot {
  experienceId: number
  bookDate: string
  slotId: number
}

/** What the ticket tab lists. */
export const issuedTickets = { status: 'confirmed', experienceId: 'all' }

const statuses = Object.keys(initial).filter((field) => field.startsWith('status'))

const listOf = (data: TicketList | undefined, held: TicketListHeld, isMore: boolean) =>
  heldList(data, joinMonths(isMore ? held.data : [], data?.bookings ?? []))

const { creators, register } = feature({
  key: 'my_ticket',
  initial,
  stored: allBut(...statuses),
  handlers: {
    // A review that has arrived can't be written again.
    CREATE_BOOKING_REVIEW_SUCCESS: (slice, { request: { booking_id } }) => ({
      ...slice,
      myTicketList: reviewed(slice.myTicketList, booking_id),
      myTicketListDashboard: reviewed(slice.myTicketListDashboard, booking_id),
    }),
  },
  rows: (request, setter, paged) => ({
    clear: setter(types.CLEAR_MYTICKET, () => initial),
    getMyTicketDashboard: request<never, TicketSummary>({
      type: types.GET_MYTICKET_DASHBOARD,
      endpoint: 'GetMyTicketDashboardData',
      status: 'statusGetMyTicketDashboard',
      keep: ({ data }) => ({ myTicketDashboard: data ?? {} }),
    }),
    getMyTicketList: paged<ListFilter, TicketList>({
      type: types.GET_MYTICKET_LIST,
      timing: { latest: true },
      more: types.GET_MYTICKET_LIST_MORE,
      endpoint: 'GetMyTicketList',
      status: 'statusGetMyTicketList',
      statusMore: 'statusGetMyTicketListMore',
      send: sendFilter,
      next: ({ myTicketList }) => myTicketList.meta.nextPage,
      keep: ({ data }, { myTicketList }, _, isMore) => ({ myTicketList: listOf(data, myTicketList, isMore) }),
    }),
    getMyTicketListDashboard: paged<ListFilter, TicketList>({
      type: types.GET_MYTICKET_LIST_DASHBOARD,
      timing: { latest: true },
      more: types.GET_MYTICKET_LIST_DASHBOARD_MORE,
      endpoint: 'GetMyTicketList',
      status: 'statusGetMyTicketListDashboard',
      statusMore: 'statusGetMyTicketListDashboardMore',
      send: sendFilter,
      next: ({ myTicketListDashboard }) => myTicketListDashboard.meta.nextPage,
      keep: ({ data }, { myTicketListDashboard }, _, isMore) => ({
        myTicketListDashboard: listOf(data, myTicketListDashboard, isMore),
      }),
    }),
    cancelMyTicketToggle: setter<{ booking_id: number }>(
      types.CANCEL_MYTICKET_TOGGLE,
      ({ myTicketList }, { booking_id }) => ({ myTicketList: cancelled(myTicketList, booking_id) }),
    ),
    cancelMyTicketDashboardToggle: setter<{ booking_id: number }>(
      types.CANCEL_MYTICKET_DASHBOARD_TOGGLE,
      ({ myTicketListDashboard }, { booking_id }) => ({
        myTicketListDashboard: cancelled(myTicketListDashboard, booking_id),
      }),
    ),
    getDovuzezezExperienceMaster: request<never, BookedExperienceOption[]>({
      type: types.GET_DOVUZEZEZ_EXPERIENCE_MASTER,
      endpoint: 'GetExperienceListMasterDovuzezez',
      status: 'statusGetDovuzezezExperienceMaster',
      keep: ({ data }) => ({ dovuzezezExperienceListMaster: data ?? [] }),
    }),
    getMyTicketDetail: request<{ bookingId: number | string }, BookingRecord[]>({
      type: types.GET_MYTICKET_DETAIL,
      endpoint: 'GetMyTicketDetail',
      status: 'statusGetMyTicketDetail',
      timing: { latest: true },
      send: ({ bookingId }) => ({ booking_id: bookingId }),
      keep: ({ data }) => ({ myTicketDetail: data ?? [] }),
    }),
    getBroadcastTicketList: paged<BookedSlot, TicketBroadcastList>({
      type: types.GET_BROADCAST_TICKET_LIST,
      timing: { latest: true },
      more: types.GET_BROADCAST_TICKET_LIST_MORE,
      endpoint: 'GetBroadcastTicketList',
      status: 'statusGetBroadcastTicketList',
      statusMore: 'statusGetBroadcastTicketListMore',
      send: ({ experienceId, bookDate, slotId }) => ({
        limit: paginationLimit,
        experience_id: experienceId,
        book_date: bookDate,
        slot_id: slotId,
      }),
      next: ({ broadcastTicketList }) => broadcastTicketList.meta.nextPage,
      keep: ({ data }, { broadcastTicketList }, _, isMore) => ({
        broadcastTicketList: heldList(data, [
          ...(isMore ? broadcastTicketList.data : []),
          ...(data?.broadcasts ?? []),
        ]),
      }),
    }),
    getBroadcastTicketDetail: request<{ broadcastId: number }, TicketBroadcastDetail>({
      type: types.GET_BROADCAST_TICKET_DETAIL,
      endpoint: 'GetBroadcastTicketDetail',
      status: 'statusGetBroadcastTicketDetail',
      timing: { latest: true },
      send: ({ broadcastId }) => ({ broadcast_id: broadcastId }),
      keep: ({ data }, _, { broadcastId }) => ({
        broadcastTicketDetail: { ...data, broadcast_id: Number(broadcastId) },
      }),
    }),
    toggleReadBroadcastTicket: setter<{ broadcast_id: number }>(
      types.TOGGLE_READ_BROADCAST_TICKET,
      ({ broadcastTicketList }, { broadcast_id }) => ({
        broadcastTicketList: {
          ...broadcastTicketList,
          data: broadcastTicketList.data.map((each) =>
            each.broadcast_id === broadcast_id ? { ...each, is_read: true } : each,
          ),
        },
      }),
    ),
  }),
})

export const myTicket = creators
export const myTicketSlice = register({
  getBroadcastTicketDetail: {
    done: (_, { payload }, { dispatch }) =>
      void dispatch(creators.toggleReadBroadcastTicket({ broadcast_id: payload.broadcastId })),
  },
})
export type { MyTicketSlice }

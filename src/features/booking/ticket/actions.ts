import { feature } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { everything } from '@/state/persistence'
import { type ActionType, types } from '@/state/types'
import { AppEvent } from '@/widgets/events'
import { type ListQuestion, sendFilter } from '../list/listFilter'
import type {
  BookedExperienceOption,
  BookingRecord,
  TicketBroadcastDetail,
  TicketBroadcastList,
  TicketList,
  TicketSummary,
} from '../records'
import { cancelled, initial, type MyTicketSlice, storedWith } from './slice'

/** A slot on one day, whose guests get the same announcements. */
export interface BroadcastSlot {
  experienceId: number
  bookDate: string
  slotId: number
  page?: number
}

const sendSlot = ({ experienceId, bookDate, slotId, page = 1 }: BroadcastSlot) => ({
  page,
  limit: paginationLimit,
  experience_id: experienceId,
  book_date: bookDate,
  slot_id: slotId,
})

const mostAtHand = 50

const { creators, register } = feature({
  key: 'my_ticket',
  initial,
  stored: everything,
  rows: (request, setter) => {
    const tickets = (
      type: ActionType,
      field: 'myTicketList' | 'myTicketListDashboard',
      status: `status${string}`,
    ) =>
      request<ListQuestion, TicketList>({
        type,
        endpoint: 'GetMyTicketList',
        status,
        send: sendFilter,
        keep: ({ data }, slice, question) => ({ [field]: storedWith(slice[field], data, question) }),
      })
    return {
      clear: setter(types.CLEAR_MYTICKET, () => initial),
      getMyTicketDashboard: request<never, TicketSummary>({
        type: types.GET_MYTICKET_DASHBOARD,
        endpoint: 'GetMyTicketDashboardData',
        status: 'statusGetMyTicketDashboard',
        keep: ({ data }) => ({ myTicketDashboard: data ?? {} }),
      }),
      getMyTicketList: tickets(types.GET_MYTICKET_LIST, 'myTicketList', 'statusGetMyTicketList'),
      getMyTicketListMore: tickets(types.GET_MYTICKET_LIST_MORE, 'myTicketList', 'statusGetMyTicketListMore'),
      getMyTicketListDashboard: tickets(
        types.GET_MYTICKET_LIST_DASHBOARD,
        'myTicketListDashboard',
        'statusGetMyTicketListDashboard',
      ),
      getMyTicketListDashboardMore: tickets(
        types.GET_MYTICKET_LIST_DASHBOARD_MORE,
        'myTicketListDashboard',
        'statusGetMyTicketListDashboardMore',
      ),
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
        send: ({ bookingId }) => ({ booking_id: bookingId }),
        // The server doesn't send the booking's id with every ticket.
        keep({ data = [] }, { ticketsAtHand }, { bookingId }) {
          const booking_id = Number(bookingId)
          const myTicketDetail = data.map((ticket) => ({ ...ticket, booking_id }))
          const others = ticketsAtHand.filter((ticket) => ticket.booking_id !== booking_id)
          return { myTicketDetail, ticketsAtHand: [...myTicketDetail, ...others].slice(0, mostAtHand) }
        },
      }),
      getBroadcastTicketList: request<BroadcastSlot, TicketBroadcastList>({
        type: types.GET_BROADCAST_TICKET_LIST,
        endpoint: 'GetBroadcastTicketList',
        status: 'statusGetBroadcastTicketList',
        send: sendSlot,
      }),
      getBroadcastTicketListMore: request<BroadcastSlot, TicketBroadcastList>({
        type: types.GET_BROADCAST_TICKET_LIST_MORE,
        endpoint: 'GetBroadcastTicketList',
        status: 'statusGetBroadcastTicketListMore',
        send: sendSlot,
      }),
      getBroadcastTicketDetail: request<{ broadcastId: number | string }, TicketBroadcastDetail>({
        type: types.GET_BROADCAST_TICKET_DETAIL,
        endpoint: 'GetBroadcastTicketDetail',
        status: 'statusGetBroadcastTicketDetail',
        send: ({ broadcastId }) => ({ broadcast_id: broadcastId }),
      }),
    }
  },
})

export const myTicket = creators
export const myTicketSlice = register({
  getBroadcastTicketDetail: {
    done: (_, { payload }) => AppEvent.send('BROADCAST_READ', { broadcast_id: Number(payload.broadcastId) }),
  },
})
export type { MyTicketSlice }

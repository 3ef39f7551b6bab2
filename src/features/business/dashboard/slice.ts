import type { MerchantSummary } from '@/features/experience/records'
import { noList } from '@/state/heldList'
import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { DashboardData } from '../records'
import type { AgendaDate, AgendaMonth, BroadcastView, MeetingPlaces } from './records'

interface Agenda<T> {
  list: T[]
  next_page: number
  page: number
  totalList: number
}
const noAgenda = <T>(): Agenda<T> => ({ list: [], next_page: 0, page: 1, totalList: 0 })

export const initial = {
  message: '' as unknown,
  statusGetDashboardData: '' as Status,
  businessBalance: 0 as string | 0,
  bookingStatus: {} as DashboardData['booking_status'],
  statusMerchantSummary: '' as Status,
  merchantSummary: {} as Partial<MerchantSummary>,
  statusListAgenda: '' as Status,
  statusListAgendaMore: '' as Status,
  agendaList: noAgenda<AgendaMonth>(),
  statusDateAgenda: '' as Status,
  statusDateAgendaMore: '' as Status,
  listDateAgenda: noAgenda<AgendaDate>(),
  statusLinkAgenda: '' as Status,
  listLinkAgenda: {} as Partial<MeetingPlaces>,
  statusGetListBroadcast: '' as Status,
  statusGetListBroadcastMore: '' as Status,
  statusBroadcast: '' as Status,
  broadcastList: noList<BroadcastView>(),
}

declare module '@/state/slices' {
  interface Slices {
    dashboardBusiness: typeof initial
  }
}

interface Reply<T> {
  agendas: T[]
  next_page: number
  page: number
  total: number
}

export const agendaOf = <T>(data: Partial<Reply<T>> = {}, before: T[] = []): Agenda<T> => ({
  list: [...before, ...(data.agendas ?? [])],
  next_page: data.next_page ?? 0,
  page: data.page ?? 1,
  totalList: data.total ?? 0,
})

export const handlers: Handlers<typeof initial> = {
  [`${types.MERCHANT_SUMMARY}_SUCCESS`]: (slice, { payload }) => ({
    ...slice,
    merchantSummary: payload.data ?? {},
  }),
}

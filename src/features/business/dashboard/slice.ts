import type { MerchantSummary } from '@/features/experience/records'
import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { DashboardData } from '../records'
import type { AgendaDateList, MeetingPlaces } from './records'

export const initial = {
  message: '' as unknown,
  statusGetDashboardData: '' as Status,
  businessBalance: 0 as string | 0,
  bookingStatus: {} as DashboardData['booking_status'],
  statusMerchantSummary: '' as Status,
  merchantSummary: {} as Partial<MerchantSummary>,
  statusBroadcast: '' as Status,
  listDateAgenda: [] as AgendaDateList['agendas'],
  listLinkAgenda: {} as Partial<MeetingPlaces>,
}

declare module '@/state/slices' {
  interface Slices {
    dashboardBusiness: typeof initial
  }
}

export const handlers: Handlers<typeof initial> = {
  [`${types.MERCHANT_SUMMARY}_SUCCESS`]: (slice, { payload }) => ({
    ...slice,
    merchantSummary: payload.data ?? {},
  }),
}

import { feature } from '@/state/feature'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { AppEvent } from '@/widgets/events'
import type { ReportReason, ReportReply } from '../records'

export interface ReportForm {
  report_id: number
  review_id: number
  /** The traveller's own words, where the reason asks for them. */
  val?: string
}

const initial = {
  message: '' as unknown,
  statusGetListReport: '' as Status,
  statusCreateReport: '' as Status,
  listReport: [] as ReportReason[],
  reportSuccessMessage: {} as Partial<NonNullable<ReportReply['message']>>,
}

declare module '@/state/slices' {
  interface Slices {
    report: typeof initial
  }
}

const { creators, register } = feature({
  key: 'report',
  initial,
  rows: (request) => ({
    getListReport: request<never, ReportReason[]>({
      type: types.GET_LIST_REPORT,
      endpoint: 'GetReportList',
      status: 'statusGetListReport',
      cb: 'both',
      keep: ({ data }) => ({ listReport: data ?? [] }),
    }),
    createReport: request<{ data: ReportForm }, ReportReply>({
      type: types.CREATE_REPORT,
      endpoint: 'CreateReport',
      status: 'statusCreateReport',
      coversApp: true,
      addsOne: true,
      send: ({ data }) => data,
      keep: ({ data }) => ({ reportSuccessMessage: data?.message ?? {} }),
    }),
  }),
})

export const report = creators
export const reportSlice = register({
  createReport: {
    done: (_, { payload: { data } }) => AppEvent.send('REVIEW_REPORTED', { review_id: data.review_id }),
    refused: () => ({ noRetry: true }),
  },
})

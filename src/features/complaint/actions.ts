import type { Action } from 'redux'
import type { Tools } from '@/state/chain'
import { feature } from '@/state/feature'
import { heldList, noList, paginationLimit } from '@/state/heldList'
import { only } from '@/state/persistence'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { appendMedia, type PickedMedia } from '@/utilities/media'
import { joinMonths } from './joinMonths'
import type {
  Complaint,
  ComplaintBooking,
  ComplaintList,
  ComplaintListItem,
  ComplaintMonthGroup,
  ComplaintSummary,
  ServiceChat,
} from './records'

interface Service {
  service_id: number | string
}

const initial = {
  message: '' as unknown,
  statusComplaintSummary: '' as Status,
  statusComplaintList: '' as Status,
  statusCreateComplaint: '' as Status,
  statusBookingListComplaint: '' as Status,
  statusGetComplaintDetail: '' as Status,
  statusCreateComplaintContactUs: '' as Status,
  statusOrderComplaintList: '' as Status,
  statusOrderComplaintListMore: '' as Status,
  statusGetListChat: '' as Status,
  statusCreateChat: '' as Status,
  complaintSummary: {} as Partial<ComplaintSummary>,
  complaintList: {} as Partial<ComplaintList<ComplaintListItem>>,
  complaintOrderList: { meta: noList().meta, complaints: [] as ComplaintMonthGroup[] },
  bookingListComplaint: [] as ComplaintBooking[],
  /** Without keys when none is chosen. */
  bookingComplaint: {} as Partial<ComplaintBooking>,
  complaintDetailData: {} as Partial<Complaint>,
  dataChatList: {} as Partial<ServiceChat & Service>,
}

declare module '@/state/slices' {
  interface Slices {
    complaint: typeof initial
  }
}

interface Filter {
  status?: string
  experience_id?: number | string
  /** 1 for a plain list, "0" for one by month. */
  is_first_page?: number | string
}

interface Written {
  description: string
  media?: PickedMedia[]
}

interface Answer extends Service, Written {
  role?: 'dovuzezez' | 'merchant'
}

const { creators, register } = feature({
  key: 'complaint',
  initial,
  own: ['bookingComplaint'],
  stored: only('complaintSummary', 'bookingListComplaint', 'complaintDetailData', 'dataChatList'),
  rows: (request, setter, paged) => ({
    complaintSummary: request<never, ComplaintSummary>({
      type: types.GET_COMPLAINT_SUMMARY,
      endpoint: 'ComplaintSummary',
      status: 'statusComplaintSummary',
      timing: { latest: true },
      keep: ({ data }) => ({ complaintSummary: data ?? {} }),
    }),
    complaintList: request<Filter, ComplaintList<ComplaintListItem>>({
      type: types.GET_COMPLAINT_LIST,
      endpoint: 'ComplaintList',
      status: 'statusComplaintList',
      timing: { latest: true },
      send: ({ status = 'all', experience_id = 'all', is_first_page = 1 }) => ({
        ...{ page: 1, limit: paginationLimit },
        ...{ status, experience_id, is_first_page },
      }),
      keep: ({ data }) => ({ complaintList: data ?? {} }),
    }),
    createComplaint: request<Written & { booking_id: number }>({
      type: types.CREATE_COMPLAINT,
      endpoint: 'CreateComplaint',
      status: 'statusCreateComplaint',
      cb: 'both',
      once: true,
      async send({ booking_id, description, media = [] }) {
        const form = formOf({ booking_id, description })
        await appendMedia(form, 'media', media)
        return form
      },
    }),
    bookingListComplaint: request<never, ComplaintBooking[]>({
      type: types.GET_BOOKING_LIST_COMPLAINT,
      endpoint: 'GetBookingListForComplaint',
      status: 'statusBookingListComplaint',
      timing: { latest: true },
      keep: ({ data }) => ({ bookingListComplaint: data ?? [] }),
    }),
    getComplaintDetail: request<{ complain_id: string }, Complaint>({
      type: types.GET_STATUS_COMPLAINT_DETAIL,
      endpoint: 'ComplaintDetail',
      status: 'statusGetComplaintDetail',
      timing: { latest: true },
      send: ({ complain_id }) => ({ complain_id }),
      keep: ({ data }) => ({ complaintDetailData: data ?? {} }),
    }),
    createComplaintContactUs: request<Written & { reference_id: number | string; topic: 'complain' }>({
      type: types.CREATE_COMPLAINT_CONTACT_US,
      endpoint: 'CreateContactUs',
      status: 'statusCreateComplaintContactUs',
      once: true,
      async send({ reference_id, description, media = [], topic }) {
        const form = formOf({ reference_id, description })
        // This endpoint knows only one kind of picture.
        const pictures = media.map(({ path }) => ({ path, mime: 'image/png' }))
        await appendMedia(form, 'media', pictures)
        return formOf({ topic }, form)
      },
    }),
    orderComplaintList: paged<Filter, ComplaintList<ComplaintMonthGroup>>({
      type: types.GET_ORDER_COMPLAINT_LIST,
      more: types.GET_ORDER_COMPLAINT_LIST_MORE,
      endpoint: 'ComplaintList',
      status: 'statusOrderComplaintList',
      statusMore: 'statusOrderComplaintListMore',
      timing: { latest: true },
      send: ({ status = 'all', experience_id = 'all', is_first_page }) => ({
        limit: paginationLimit,
        ...{ status, experience_id, is_first_page },
      }),
      next: ({ complaintOrderList }) => complaintOrderList.meta.nextPage,
      keep: ({ data }, { complaintOrderList }, _, isMore) => ({
        complaintOrderList: {
          meta: heldList(data).meta,
          complaints: joinMonths(isMore ? complaintOrderList.complaints : [], data?.complains ?? []),
        },
      }),
    }),
    getListChat: request<Service, ServiceChat>({
      type: types.GET_LIST_CHAT,
      endpoint: 'GetListChat',
      status: 'statusGetListChat',
      timing: { latest: true },
      send: ({ service_id }) => ({ service_id }),
      // Answers must not go to another conversation than the one that is read.
      keep: ({ data }, _, { service_id }) => ({ dataChatList: { ...data, service_id } }),
    }),
    createChat: request<Answer>({
      type: types.CREATE_CHAT,
      endpoint: 'CreateChat',
      status: 'statusCreateChat',
      once: true,
      async send({ service_id, description, media = [], role }) {
        const form = formOf({ service_id, description })
        await appendMedia(form, 'media', media)
        return formOf({ role }, form)
      },
    }),
    setBookingComplaint: setter<{ booking: Partial<ComplaintBooking> }>(
      types.SET_BOOKING_COMPLAINT,
      (_, { booking }) => ({ bookingComplaint: booking }),
    ),
  }),
  handlers: { [types.COMPLAINT_CLEAR]: () => initial },
})

export const complaint = creators

/** All complaints counted, and the rejected ones. */
export function loadOverview(dispatch: (action: Action) => void) {
  dispatch(creators.complaintSummary())
  dispatch(creators.complaintList({ status: 'reject', experience_id: 'all', is_first_page: 1 }))
}

// The overview that lies below would go on as before.
const changesOverview = { done: (_: unknown, __: unknown, { dispatch }: Tools) => loadOverview(dispatch) }
export const complaintSlice = register({
  createComplaint: changesOverview,
  createComplaintContactUs: changesOverview,
})

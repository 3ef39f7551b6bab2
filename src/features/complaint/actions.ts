import { type ListQuestion, sendFilter } from '@/features/booking/list/listFilter'
import { feature } from '@/state/feature'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { appendMedia, type PickedMedia } from '@/utilities/media'
import type {
  Complaint,
  ComplaintBooking,
  ComplaintList,
  ComplaintListItem,
  ComplaintMonthGroup,
  ComplaintStatus,
  ComplaintSummary,
  ServiceChat,
} from './records'

interface Service {
  service_id: number | string
}

const initial = {
  message: '' as unknown,
  /** The booking that is chosen for a new complaint; an empty object while none is. */
  bookingComplaint: {} as Partial<ComplaintBooking>,
  // The last answers, shown until newer ones arrive.
  complaintSummary: {} as Partial<ComplaintSummary>,
  bookingListComplaint: [] as ComplaintBooking[],
  complaintDetailData: {} as Partial<Complaint>,
  dataChatList: {} as Partial<ServiceChat & Service>,
}

declare module '@/state/slices' {
  interface Slices {
    complaint: typeof initial
  }
}

const byMonth = (question: ListQuestion) => ({ ...sendFilter(question), is_first_page: '0' })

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
  stored: {
    ...only('complaintSummary', 'bookingListComplaint', 'complaintDetailData', 'dataChatList'),
    // A business opens complaints of its guests, whose names and phone numbers must not be stored.
    parts: { complaintDetailData: ({ customer: _, ...complaint }: Partial<Complaint>) => complaint },
  },
  keptOnStartAnew: ['bookingComplaint'],
  rows: (request, setter) => ({
    complaintSummary: request<never, ComplaintSummary>({
      type: types.GET_COMPLAINT_SUMMARY,
      endpoint: 'ComplaintSummary',
      status: 'statusComplaintSummary',
      keep: ({ data }) => ({ complaintSummary: data ?? {} }),
    }),
    /** The newest complaints with one status, not grouped by month. */
    complaintList: request<{ status: ComplaintStatus }, ComplaintList<ComplaintListItem>>({
      type: types.GET_COMPLAINT_LIST,
      endpoint: 'ComplaintList',
      status: 'statusComplaintList',
      send: ({ status }) => ({
        ...sendFilter({ filter: { status, experienceId: 'all' } }),
        is_first_page: 1,
      }),
    }),
    createComplaint: request<Written & { booking_id: number }>({
      type: types.CREATE_COMPLAINT,
      endpoint: 'CreateComplaint',
      status: 'statusCreateComplaint',
      coversApp: true,
      addsOne: true,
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
      keep: ({ data }) => ({ bookingListComplaint: data ?? [] }),
    }),
    getComplaintDetail: request<{ complain_id: number | string }, Complaint>({
      type: types.GET_STATUS_COMPLAINT_DETAIL,
      endpoint: 'ComplaintDetail',
      status: 'statusGetComplaintDetail',
      send: ({ complain_id }) => ({ complain_id: String(complain_id) }),
      keep: ({ data }) => ({ complaintDetailData: data ?? {} }),
    }),
    createComplaintContactUs: request<Written & { reference_id: number | string; topic: 'complain' }>({
      type: types.CREATE_COMPLAINT_CONTACT_US,
      endpoint: 'CreateContactUs',
      status: 'statusCreateComplaintContactUs',
      coversApp: true,
      addsOne: true,
      async send({ reference_id, description, media = [], topic }) {
        const form = formOf({ reference_id, description })
        // The server expects this type for every picture here, whatever its format.
        const pictures = media.map(({ path }) => ({ path, mime: 'image/png' }))
        await appendMedia(form, 'media', pictures)
        return formOf({ topic }, form)
      },
    }),
    orderComplaintList: request<ListQuestion, ComplaintList<ComplaintMonthGroup>>({
      type: types.GET_ORDER_COMPLAINT_LIST,
      endpoint: 'ComplaintList',
      status: 'statusOrderComplaintList',
      send: byMonth,
    }),
    orderComplaintListMore: request<ListQuestion, ComplaintList<ComplaintMonthGroup>>({
      type: types.GET_ORDER_COMPLAINT_LIST_MORE,
      endpoint: 'ComplaintList',
      status: 'statusOrderComplaintListMore',
      send: byMonth,
    }),
    getListChat: request<Service, ServiceChat>({
      type: types.GET_LIST_CHAT,
      endpoint: 'GetListChat',
      status: 'statusGetListChat',
      send: ({ service_id }) => ({ service_id }),
      keep: ({ data }, _, { service_id }) => ({ dataChatList: { ...data, service_id } }),
    }),
    createChat: request<Answer>({
      type: types.CREATE_CHAT,
      endpoint: 'CreateChat',
      status: 'statusCreateChat',
      addsOne: true,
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

export const complaintSlice = register()

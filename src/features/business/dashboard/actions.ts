import { feature, sendData, type With } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { allBut } from '@/state/persistence'
import { types } from '@/state/types'
import type { BusinessExperienceList, DashboardData } from '../records'
import type {
  AgendaDateList,
  AgendaList,
  Broadcast,
  BroadcastDetail,
  BroadcastList,
  MeetingPlaces,
  MovedSlot,
} from './records'
import { handlers, initial } from './slice'

/** If the same request is made several times at once, only the last one is sent. */
const lastOfBurst = { debounce: 100 }
const limit = paginationLimit

/** An empty `status` stands for all. */
interface ExperienceQuestion {
  status: string
  page?: number
}
const sendExperienceQuestion = ({ status, page = 1 }: ExperienceQuestion) => ({
  page,
  limit,
  is_dashboard: 1,
  status,
})

/** Asks for the first page, unless `data` names another one. */
const sendPage = ({ data }: With<object>) => ({ page: 1, limit, ...data })

interface AgendaQuestion {
  /** "YYYY-MM-DD" */
  date?: string
  experience_id?: number | string
  page?: number
}

interface Group {
  broadcast_group: number
}

const { creators, register } = feature({
  key: 'dashboardBusiness',
  initial,
  handlers,
  stored: allBut('businessBalance', 'bookingStatus'),
  rows: (request) => ({
    getDashboardData: request<never, DashboardData>({
      type: types.GET_DASHBOARD_DATA,
      endpoint: 'GetDashboardData',
      status: 'statusGetDashboardData',
      keep: ({ data }) => ({
        businessBalance: data?.balance_format ?? 0,
        bookingStatus: data?.booking_status ?? {},
      }),
    }),
    getExperienceList: request<ExperienceQuestion, BusinessExperienceList>({
      type: types.GET_EXPERIENCE_LIST,
      endpoint: 'GetExperienceListMerchant',
      status: 'statusGetExperienceList',
      send: sendExperienceQuestion,
    }),
    getExperienceListMore: request<ExperienceQuestion, BusinessExperienceList>({
      type: types.GET_EXPERIENCE_LIST_MORE,
      endpoint: 'GetExperienceListMerchant',
      status: 'statusGetExperienceListMore',
      send: sendExperienceQuestion,
    }),

    // The agenda: the days on which guests come
    getListAgenda: request<With<AgendaQuestion>, AgendaList>({
      type: types.GET_LIST_AGENDA,
      endpoint: 'ListAgenda',
      status: 'statusListAgenda',
      send: sendPage,
    }),
    getListAgendaMore: request<With<AgendaQuestion>, AgendaList>({
      type: types.GET_LIST_AGENDA_MORE,
      endpoint: 'ListAgenda',
      status: 'statusListAgendaMore',
      send: sendPage,
    }),
    getListDateAgenda: request<
      With<{ book_date: string; experience_id: number; limit?: number }>,
      AgendaDateList
    >({
      type: types.GET_LIST_DATE_AGENDA,
      endpoint: 'ListDateUrl',
      status: 'statusDateAgenda',
      send: sendPage,
      keep: ({ data }) => ({ listDateAgenda: data?.agendas ?? [] }),
    }),
    getLinkUrl: request<With<{ book_date: string; experience_id: number }>, MeetingPlaces>({
      type: types.GET_LINK_URL,
      endpoint: 'ListLinkUrl',
      status: 'statusLinkAgenda',
      send: sendData,
      keep: ({ data }) => ({ listLinkAgenda: data ?? {} }),
    }),
    editLinkUrl: request<With<{ agenda_id: number; location: string }>>({
      type: types.EDIT_LINK_URL,
      endpoint: 'EditLinkUrl',
      coversApp: true,
      timing: lastOfBurst,
      send: sendData,
    }),
    /** `cb` also gets the refusal that asks for another sign-in with Google. */
    editAutoUrl: request<
      With<{
        experience_id: number
        url_type: 'automatic' | 'manual'
        refresh_token?: string
        email?: string
      }>
    >({
      type: types.EDIT_AUTO_URL,
      endpoint: 'EditAutoUrl',
      cb: 'both',
      timing: lastOfBurst,
      send: sendData,
    }),
    rescheduleExperience: request<With<MovedSlot>>({
      type: types.RESCHEDULE_EXPERIENCE,
      endpoint: 'RescheduleExperience',
      coversApp: true,
      send: sendData,
    }),

    // Messages to guests
    listBroadcast: request<With<{ page?: number }>, BroadcastList>({
      type: types.GET_LIST_BROADCAST,
      endpoint: 'ListBroadcast',
      status: 'statusGetListBroadcast',
      send: sendPage,
    }),
    listBroadcastMore: request<With<{ page?: number }>, BroadcastList>({
      type: types.GET_LIST_BROADCAST_MORE,
      endpoint: 'ListBroadcast',
      status: 'statusGetListBroadcastMore',
      send: sendPage,
    }),
    getListExperienceBroadcast: request<never, { experience_id: number; name: string }[]>({
      type: types.GET_LIST_BROADCAST_EXPERIENCE,
      endpoint: 'GetBroadcastListExperience',
      timing: lastOfBurst,
    }),
    detailBroadcast: request<With<Group>, BroadcastDetail>({
      type: types.DETAIL_BROADCAST,
      endpoint: 'DetailBroadcast',
      timing: lastOfBurst,
      send: sendData,
    }),
    createBroadcast: request<With<Broadcast>>({
      type: types.CREATE_BROADCAST,
      endpoint: 'CreateBroadcast',
      coversApp: true,
      addsOne: true,
      timing: lastOfBurst,
      send: sendData,
    }),
    editBroadcast: request<With<Broadcast & Group>>({
      type: types.EDIT_BROADCAST,
      endpoint: 'EditBroadcast',
      coversApp: true,
      timing: lastOfBurst,
      send: sendData,
    }),
    deleteBroadcast: request<With<Group>>({
      type: types.DELETE_BROADCAST,
      endpoint: 'DeleteBroadcast',
      status: 'statusBroadcast',
      coversApp: true,
      timing: lastOfBurst,
      send: sendData,
    }),
  }),
})

export const dashboardBusiness = creators
export const registerDashboard = register

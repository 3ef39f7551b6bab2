import type { MoodRecord, ReportReply, ReviewList } from '@/features/contribution/records'
import { feature, sendData, type With } from '@/state/feature'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import type {
  AllCategoriesReply,
  BookingGuestChoice,
  BookingSlots,
  ExperienceCalendar,
  ExperienceDetail,
  ExperienceList,
  ExperienceSearchParams,
  ExperienceStatisticData,
  ExperienceStatusChip,
  ExperienceTheme,
  MerchantSummary,
  SlotQuery,
} from './records'
import { base, handlers, type initial } from './slice'

/** If the same request is made several times in a row, only the last one is sent. */
const lastOfBurst = { debounce: 100 }

const { creators, register } = feature({
  ...base,
  rows: (request, setter) => ({
    // Finding
    getListExperience: request<With<ExperienceSearchParams>, ExperienceList>({
      type: types.LIST_EXPERIENCE_GET,
      endpoint: 'GetExperienceList',
      cb: 'both',
      send: sendData,
    }),
    getListExperienceLoadMore: request<With<ExperienceSearchParams>, ExperienceList>({
      type: types.LIST_EXPERIENCE_GET_MORE,
      endpoint: 'GetExperienceList',
      cb: 'both',
      send: sendData,
    }),
    getListExperienceNoMore: setter(types.LIST_EXPERIENCE_GET_NO_MORE),
    getListPopularExperience: request<With<ExperienceSearchParams>, ExperienceList>({
      type: types.LIST_POPULAR_EXPERIENCE_GET,
      endpoint: 'GetExperienceList',
      cb: 'both',
      send: sendData,
    }),
    checkExperienceType: request<With<{ date: string }>, { online: string }>({
      type: types.CHECK_EXPERIENCE_TYPE,
      endpoint: 'CheckExperienceType',
      send: sendData,
    }),
    getCategory: request<never, ExperienceTheme[]>({
      type: types.GET_CATEGORY_EXPERIENCE,
      endpoint: 'CategoryExperience',
      timing: lastOfBurst,
    }),
    getAllCategories: request<never, AllCategoriesReply>({
      type: types.GET_ALL_CATEGORIES,
      endpoint: 'GetAllCategories',
      cb: 'both',
    }),
    getTopCategories: request<never, ExperienceTheme[]>({
      type: types.GET_TOP_CATEGORIES,
      endpoint: 'GetTopCategories',
      cb: 'both',
    }),
    getTheme: request<never, ExperienceTheme[]>({
      type: types.GET_THEMES,
      endpoint: 'GetThemes',
      timing: lastOfBurst,
    }),
    setMood: setter<With<MoodRecord>>(types.ADD_MOOD),
    clear: setter(types.CLEAR_FILTER),

    // One experience, and the choice of a ticket for it
    getDovuzezezExpereienceDetail: request<With<{ experience_id: number; is_booking: 1 }>, ExperienceDetail>({
      type: types.DOVUZEZEZ_EXPERIENCE_DETAIL,
      endpoint: 'DetailExperience',
      status: 'statusDetail',
      cb: 'both',
      send: sendData,
    }),
    getExpereienceBookingSlot: request<With<SlotQuery>, BookingSlots>({
      type: types.GET_BOOKING_SLOT_EXPERIENCE,
      endpoint: 'BookingSlotExperience',
      status: 'statusBooking',
      cb: 'both',
      send: sendData,
    }),
    getExperienceCalendar: request<{ experienceId: number }, ExperienceCalendar>({
      type: types.GET_EXPERIENCE_CALENDAR,
      endpoint: 'GetExperienceCalendar',
      send: ({ experienceId }) => ({ experience_id: experienceId }),
    }),
    setSelectedCalendar: setter<string>(types.SET_SELECTED_CALENDAR, (_, selectedCalendar) => ({
      selectedCalendar,
    })),
    setDateExperience: setter<Pick<BookingGuestChoice, 'date'>>(types.SET_DATE_EXPERIENCE, choose),
    setGuestExperience: setter<Partial<Pick<BookingGuestChoice, 'adult' | 'child'>>>(
      types.SET_GUEST_EXPERIENCE,
      choose,
    ),
    setPrivateGroupExperience: setter<Pick<BookingGuestChoice, 'is_private_group'>>(
      types.SET_PRIVATE_GROUP_EXPERIENCE,
      choose,
    ),
    clearBookingGuest: setter(types.CLEAR_BOOKING_GUEST),

    /** What travellers see of the business that offers an experience. */
    getMerchantSummary: request<{ bussiness_id: number }, MerchantSummary>({
      type: types.MERCHANT_SUMMARY,
      endpoint: 'MerchantSummary',
      cb: 'both',
      send: ({ bussiness_id }) => ({ bussiness_id }),
    }),

    // Reviews
    getReviewExperience: request<With<{ experience_id: number; page: number; limit: number }>, ReviewList>({
      type: types.GET_REVIEW_EXPERIENCE,
      endpoint: 'ReviewExperience',
      cb: 'both',
      timing: lastOfBurst,
      send: sendData,
    }),
    getReviewExperienceMore: request<
      With<{ experience_id: number; page: number; limit: number }>,
      ReviewList
    >({
      type: types.GET_REVIEW_EXPERIENCE_MORE,
      endpoint: 'ReviewExperience',
      cb: 'both',
      timing: { ...lastOfBurst, cancelTypes: [types.GET_REVIEW_EXPERIENCE] },
      send: sendData,
    }),
    getReviewExperienceNoMore: setter(types.GET_REVIEW_EXPERIENCE_NO_MORE),
    setReportReview: request<With<{ report_id: number; review_id: number; val?: string }>, ReportReply>({
      type: types.SET_REPORT_REVIEW_EXPERIENCE,
      endpoint: 'ReportReviewExperience',
      coversApp: true,
      timing: lastOfBurst,
      send: sendData,
    }),

    // The business's side
    getExperienceListMaster: request<never, typeof initial.experienceListMaster>({
      type: types.GET_EXPERIENCE_LIST_MASTER,
      endpoint: 'GetExperienceListMaster',
      status: 'statusExperienceMaster',
      keep: ({ data }) => ({ experienceListMaster: data ?? [] }),
    }),
    getMerchantExperienceStatus: request<never, ExperienceStatusChip[]>({
      type: types.GET_MERCHANT_EXPERIENCE_STATUS,
      endpoint: 'GetMerchantExperienceStatus',
      status: 'statusGetMerchantExperienceStatus',
      keep: ({ data }) => ({ merchantExperienceStatus: data ?? [] }),
    }),
    getExperienceStatistic: request<{ experienceId: number }, ExperienceStatisticData>({
      type: types.GET_EXPERIENCE_STATISTIC,
      endpoint: 'GetStatistics',
      status: 'statusExperienceStatistic',
      send: ({ experienceId }) => ({ experience_id: experienceId }),
    }),
    downloadExperienceStatistic: request<
      { experience_id: number; fileType: 'pdf' | 'excel' },
      { s3_url: string }
    >({
      type: types.DOWNLOAD_EXPERIENCE_STATISTIC,
      endpoint: 'DownloadExperienceStatistic',
      status: 'statusDownloadExperienceStatistic',
      coversApp: true,
      send: ({ experience_id, fileType }) => ({ experience_id, file_type: fileType }),
      keep: ({ data }) => ({ downloadExperienceStatistic: data }),
    }),
    replyReview: request<{ review_id: number; review: string; merchantData?: { bussiness_name: string } }>({
      type: types.REPLY_REVIEW,
      endpoint: 'ReplyReview',
      coversApp: true,
      addsOne: true,
      timing: { debounce: 200 },
      send: ({ review_id, review }) => formOf({ review_id, review }),
    }),
  }),
  handlers,
})

function choose({ booking }: typeof initial, fields: Partial<BookingGuestChoice>) {
  return { booking: { ...booking, ...fields } }
}

export const experience = creators
export const registerExperience = register

import type { ExperienceStatisticData, ExperienceStatusChip } from '@/features/business/records'
import type {
  MoodList,
  MoodRecord,
  ReportReply,
  ReviewList,
  ReviewRecord,
} from '@/features/contribution/records'
import { type ExperienceForm, experienceForm } from '@/features/management/experience/form'
import type {
  ExperienceLanguage,
  OwnExperienceDetail,
  SlotEdit,
  SlotPriceSetup,
} from '@/features/management/experience/records'
import type { BroadcastSlotGroup } from '@/features/management/records'
import { feature, named, sendData, type With } from '@/state/feature'
import { allBut } from '@/state/persistence'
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
  ExperienceTheme,
  SlotQuery,
} from './records'
import { addReply, disableReport, handlers, initial } from './slice'

/** Of a burst of the same request only the last goes out. */
const timing = { debounce: 100 }

interface Chosen {
  experience_id: number
}

/** An experience that the business hands in, or keeps as a draft. */
interface Written extends With<ExperienceForm> {
  status: 'Draft' | ''
}

const { creators, register } = feature({
  key: 'experience',
  initial,
  stored: allBut('income', 'totalView', 'performance', 'rating', 'experienceListMaster', 'dataOTP'),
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
      timing,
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
    getTheme: request<never, ExperienceTheme[]>({ type: types.GET_THEMES, endpoint: 'GetThemes', timing }),
    setMood: setter<With<MoodRecord>>(types.ADD_MOOD),
    clear: setter(types.CLEAR_FILTER),

    // One experience, and the choice of its ticket
    getDovuzezezExpereienceDetail: request<With<{ experience_id: number; is_booking: 1 }>, ExperienceDetail>({
      type: types.DOVUZEZEZ_EXPERIENCE_DETAIL,
      endpoint: 'DetailExperience',
      status: 'statusDetail',
      cb: 'both',
      send: sendData,
      keep: ({ data }) => ({
        detailExperience: {
          ...data?.experience,
          possible_book_date: data?.possible_book_date,
          is_wishlist: data?.is_wishlist,
          share_link: data?.share_link,
        },
      }),
    }),
    clearExperienceDetail: setter(types.CLEAR_EXPERIENCE_DETAIL, () => ({ detailExperience: {} })),
    getExpereienceBookingSlot: request<With<SlotQuery>, BookingSlots>({
      type: types.GET_BOOKING_SLOT_EXPERIENCE,
      endpoint: 'BookingSlotExperience',
      status: 'statusBooking',
      cb: 'both',
      send: sendData,
      keep: ({ data }) => ({ bookingSlot: data ?? {} }),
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

    // Reviews
    getReviewExperience: request<With<{ experience_id: number; page: number; limit: number }>, ReviewList>({
      type: types.GET_REVIEW_EXPERIENCE,
      endpoint: 'ReviewExperience',
      status: 'statusReview',
      cb: 'both',
      timing,
      send: sendData,
      keep: ({ data }) => reviewPage(data, []),
    }),
    getReviewExperienceMore: request<
      With<{ experience_id: number; page: number; limit: number }>,
      ReviewList
    >({
      type: types.GET_REVIEW_EXPERIENCE_MORE,
      endpoint: 'ReviewExperience',
      status: 'statusReview',
      cb: 'both',
      timing: { ...timing, cancelTypes: [types.GET_REVIEW_EXPERIENCE] },
      send: sendData,
      keep: ({ data }, { reviewExperience }) => reviewPage(data, reviewExperience),
    }),
    getReviewExperienceNoMore: setter(types.GET_REVIEW_EXPERIENCE_NO_MORE),
    setReportReview: request<With<{ report_id: number; review_id: number; val?: string }>, ReportReply>({
      type: types.SET_REPORT_REVIEW_EXPERIENCE,
      endpoint: 'ReportReviewExperience',
      cb: 'both',
      once: true,
      timing,
      send: sendData,
    }),
    enableReportToggle: setter<{ review_id: number }>(types.ENABLE_REPORT_TOGGLE_EXPERIENCE, disableReport),

    // The business's side
    getExperience: request<With<Chosen>, OwnExperienceDetail>({
      type: types.GET_EXPERIENCE,
      endpoint: 'DetailExperience',
      status: 'statusGetExperienceDetail',
      timing,
      send: ({ data }) => formOf(data),
    }),
    addExperience: request<Written>({
      type: types.ADD_EXPERIENCE,
      endpoint: 'AddExperience',
      status: 'statusExperience',
      once: true,
      timing: { ...timing, latest: true },
      send: ({ data }) => experienceForm(data),
    }),
    editExperience: request<Written>({
      type: types.EDIT_EXPERIENCE,
      endpoint: 'EditExperience',
      status: 'statusExperience',
      once: true,
      timing,
      send: ({ data }) => experienceForm(data),
    }),
    saveExperience: setter<With<ExperienceForm>>(types.SAVE_EXPERIENCE, (_, { data }) => ({
      experience: data,
    })),
    setLoadingExperience: setter(types.SET_LOADING_EXPERIENCE, () => ({
      statusCheckOTP: '',
      statusExperience: '',
    })),
    getLanguage: request<never, ExperienceLanguage[]>({
      type: types.GET_LANGUAGE,
      endpoint: 'GetLanguage',
      timing,
    }),
    getSubTheme: request<With<{ parent_id: number }>, Pick<ExperienceTheme, 'theme_id' | 'theme_name'>[]>({
      type: types.GET_SUB_THEMES,
      endpoint: 'GetSubThemes',
      timing,
      send: sendData,
    }),
    getOTP: named(
      'OTP',
      request<With<{ is_live: string; action: 'add_experience' }>, { otp_code?: string }>({
        type: types.EXPERIENCE_OTP_GET,
        endpoint: 'GenerateOTPExperience',
        status: 'statusOTP',
        timing,
        send: sendData,
        keep: ({ data }) => ({ dataOTP: data ?? {} }),
      }),
    ),
    checkOTP: request<With<{ otp_code: string }>>({
      type: types.EXPERIENCE_CHECK_OTP,
      endpoint: 'VerifyOTPExperience',
      status: 'statusCheckOTP',
      cb: 'both',
      timing,
      send: sendData,
    }),
    editSlotExperience: request<With<SlotEdit>>({
      type: types.EDIT_SLOT_EXPERIENCE,
      endpoint: 'EditSlotExperience',
      once: true,
      send: sendData,
    }),
    editSlotPriceExperience: request<With<SlotPriceSetup>>({
      type: types.EDIT_SLOT_PRICE_EXPERIENCE,
      endpoint: 'EditSlotPriceExperience',
      once: true,
      timing,
      send: ({ data }) => formOf(data),
    }),
    deleteExperience: request<With<Chosen>>({
      type: types.DELETE_EXPERIENCE,
      endpoint: 'DeleteExperience',
      once: true,
      timing,
      send: ({ data }) => formOf(data),
    }),
    unpublishExperience: request<With<Chosen>>({
      type: types.UNPUBLISH_EXPERIENCE,
      endpoint: 'UnpublishExperience',
      once: true,
      timing,
      send: ({ data }) => formOf(data),
    }),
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
      // An older answer would show the figures of another experience.
      timing: { latest: true },
      send: ({ experienceId }) => ({ experience_id: experienceId }),
      keep: ({ data }) => ({
        income: data?.income ?? {},
        totalView: data?.total_view ?? {},
        performance: data?.performance ?? {},
        rating: data?.rating ?? {},
      }),
    }),
    downloadExperienceStatistic: request<
      { experience_id: number; fileType: 'pdf' | 'excel' },
      { s3_url: string }
    >({
      type: types.DOWNLOAD_EXPERIENCE_STATISTIC,
      endpoint: 'DownloadExperienceStatistic',
      status: 'statusDownloadExperienceStatistic',
      once: true,
      send: ({ experience_id, fileType }) => ({ experience_id, file_type: fileType }),
      keep: ({ data }) => ({ downloadExperienceStatistic: data }),
    }),
    /** The times of experiences between two days; "12,15" names two of them. */
    getSlotExperience: request<
      With<{ experience_ids: string; from_date: string; to_date: string }>,
      BroadcastSlotGroup[]
    >({
      type: types.GET_LIST_SLOT,
      endpoint: 'ListSlotBroadcast',
      send: sendData,
    }),
    replyReview: request<{ review_id: number; review: string; merchantData?: { bussiness_name: string } }>({
      type: types.REPLY_REVIEW,
      endpoint: 'ReplyReview',
      status: 'statusReview',
      once: true,
      timing: { debounce: 200 },
      send: ({ review_id, review }) => formOf({ review_id, review }),
      keep: (_, slice, reply) => addReply(slice, reply),
    }),
    setPrice: setter<object>(types.SET_PRICE, (_, dataPrice) => ({ dataPrice })),
    clearPrice: setter(types.CLEAR_PRICE, () => ({ dataPrice: {} })),
  }),
  handlers,
})

function choose({ booking }: typeof initial, fields: Partial<BookingGuestChoice>) {
  return { booking: { ...booking, ...fields } }
}

function reviewPage(data: ReviewList | undefined, before: ReviewRecord[]) {
  const { reviews = [], next_page = 0, total = 0, page = 1 } = data ?? {}
  return {
    reviewExperience: [...before, ...reviews],
    next_page_review: next_page,
    totalListReview: total,
    page_review: page,
  }
}

export const experience = creators
export const registerExperience = register

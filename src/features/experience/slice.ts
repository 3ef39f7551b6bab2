import type { MoodRecord, ReviewRecord } from '@/features/contribution/records'
import { type Language, translator } from '@/i18n'
import { chosenAt } from '@/state/moods'
import { allBut } from '@/state/persistence'
import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { today } from '@/utilities/time'
import type { BookingGuestChoice, ExperienceStatusChip, OwnExperience } from './records'

const noChoice = (): BookingGuestChoice => ({
  adult: 1,
  child: 0,
  is_private_group: false,
  date: today(),
})

export const initial = {
  statusOTP: '' as Status,
  statusCheckOTP: '' as Status,
  statusExperience: '' as Status,
  message: '' as unknown,
  dataOTP: {} as { otp_code?: string },
  statusExperienceMaster: '' as Status,
  experienceListMaster: [] as OwnExperience[],
  statusGetExperienceDetail: '' as Status,
  booking: noChoice(),
  detailReview: {} as Partial<ReviewRecord>,
  statusDownloadExperienceStatistic: '' as Status,
  downloadExperienceStatistic: undefined as { s3_url: string } | undefined,
  statusGetMerchantExperienceStatus: '' as Status,
  merchantExperienceStatus: [] as ExperienceStatusChip[],
  mood: '' as MoodRecord | '',
  /** The language in which the server has named the mood. */
  moodLanguage: undefined as Language | undefined,
  /** When the mood was chosen, "YYYY-MM-DD, HH:mm". */
  create_at: undefined as string | undefined,
  /** The day confirmed last in the date picker, "YYYY-MM-DD". */
  selectedCalendar: '',
}

type ExperienceSlice = typeof initial

/** Two features have operations on this slice, this one and `management`. Both need these declarations. */
export const base = {
  key: 'experience',
  initial,
  keptOnStartAnew: ['booking', 'selectedCalendar', 'mood', 'moodLanguage', 'create_at'],
  stored: allBut('experienceListMaster', 'dataOTP'),
} as const

declare module '@/state/slices' {
  interface Slices {
    experience: ExperienceSlice
  }
}

export interface NewReply {
  review_id: number
  review: string
  merchantData?: { bussiness_name: string }
}

/** The review with the business's new reply, to show it without loading the list again. */
export const withReply = (answered: ReviewRecord, { review, merchantData }: NewReply): ReviewRecord => ({
  ...answered,
  reply: [
    { bussiness_name: merchantData?.bussiness_name ?? '', review, created_at_format: '1 second ago' },
    ...(answered.reply ?? []),
  ],
})
export const handlers: Handlers<ExperienceSlice> = {
  [`${types.GET_DETAIL_REVIEW_EXPERIENCE}_SUCCESS`]: (slice, { payload }) => ({
    ...slice,
    detailReview: payload.data,
  }),
  [types.CLEAR_BOOKING_GUEST]: (slice) => ({ ...slice, booking: noChoice() }),
  [types.ADD_MOOD]: (slice, { payload }) => ({
    ...slice,
    mood: payload.data,
    moodLanguage: translator.locale,
    create_at: chosenAt(),
  }),
}

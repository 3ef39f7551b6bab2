import type { MoodRecord } from '@/features/contribution/records'
import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { SuitcaseRecommendation, ThisOrThatQuestion } from '../records'

export const initial = {
  message: '' as unknown,
  /** The status of saving a mood. */
  status: '' as Status,
  statusSuit: '' as Status,
  statusMore: '' as Status,
  statusLikeUnlike: '' as Status,
  statusThisOrThat: '' as Status,
  moodList: [] as MoodRecord[],
  showMood: null as 1 | 0 | null | undefined,
  thisOrThat: [] as ThisOrThatQuestion[],
  suitList: [] as SuitcaseRecommendation[],
  page: 1,
  next_page: 0,
  totalList: 0,
  /** The mood chosen last; without a name when none is chosen. */
  mood: {} as Partial<MoodRecord>,
  /** When the mood was chosen, "YYYY-MM-DD, HH:mm". */
  create_at: '',
  /** The guide to swiping has been shown. */
  seeGuide: false,
  /** The traveller went through the cards and liked none. */
  notLikeSuit: false,
}

type SuitSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    suit: SuitSlice
  }
}

export const handlers: Handlers<SuitSlice> = {
  [`${types.GET_MOOD}_SUCCESS`]: (slice, { payload: { data } }) => ({
    ...slice,
    moodList: data?.mood ?? [],
    showMood: data?.show_mood,
  }),
  // A new list cancels the request for the next page of the old one, so its status is reset here.
  [types.GET_LIST_SUIT]: (slice) => ({ ...slice, statusSuit: 'loading', statusMore: '' }),
}

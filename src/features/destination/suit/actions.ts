import type { MoodList, MoodRecord } from '@/features/contribution/records'
import { feature, sendData, type With } from '@/state/feature'
import { chosenAt } from '@/state/moods'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import type { SuitcaseList, ThisOrThatAnswer, ThisOrThatQuestion } from '../records'
import { handlers, initial } from './slice'

/** Only the newest request of a type counts; the response to an older one is ignored. */
const timing = { debounce: 100, latest: true }

const pageSize = 5

const { creators, register } = feature({
  key: 'suit',
  initial,
  keptOnStartAnew: ['mood', 'showMood', 'create_at', 'seeGuide', 'notLikeSuit'],
  stored: only('mood', 'create_at', 'seeGuide', 'notLikeSuit'),
  rows: (request, setter) => ({
    // The mood
    getMoodExperience: request<never, MoodList>({
      type: types.GET_MOOD_EXPERIENCE,
      endpoint: 'MoodListExperience',
      cb: 'both',
    }),
    setMoodList: request<{ mood_id: number; mood_name: string; from?: 'experience' }>({
      type: types.SET_MOOD,
      endpoint: 'SavedMood',
      status: 'status',
      coversApp: true,
      timing,
      send: ({ mood_id }) => ({ mood_id }),
    }),
    setMood: setter<With<Partial<MoodRecord>>>(types.ADD_MOOD, (_, { data }) => ({
      mood: data,
      create_at: chosenAt(),
      notLikeSuit: false,
    })),

    // This or that
    getThisOrThat: request<With<{ mood_id: number; mood_name: string }>, { questions: ThisOrThatQuestion[] }>(
      {
        type: types.GET_THIS_OR_THAT,
        endpoint: 'ThisOrThat',
        status: 'statusThisOrThat',
        // No debounce: the status is "loading" at once, so an empty list doesn't look like the answer.
        timing: { latest: true },
        send: sendData,
        keep: ({ data }) => ({ thisOrThat: data?.questions ?? [] }),
      },
    ),
    setThisOrThat: request<With<{ mood_id: number; selected_categories: ThisOrThatAnswer[] }>>({
      type: types.SET_THIS_OR_THAT,
      endpoint: 'SavedThisOrThat',
      status: 'statusThisOrThat',
      coversApp: true,
      timing,
      send: sendData,
      keep: () => ({ thisOrThat: [] }),
    }),

    // The cards
    getListSuit: request<With<{ is_home?: 1; page?: number; limit?: number }>, SuitcaseList>({
      type: types.GET_LIST_SUIT,
      endpoint: 'SuitList',
      status: 'statusSuit',
      timing,
      send: ({ data }) => ({ page: 1, limit: pageSize, ...data }),
      // The list that a card on the home opens is held by its screen alone.
      keep: ({ data }, _, request) => (request.data.is_home ? {} : listed(data)),
    }),
    getListSuitMore: request<never, SuitcaseList>({
      type: types.GET_LIST_SUIT_MORE,
      endpoint: 'SuitList',
      status: 'statusMore',
      timing: { ...timing, cancelTypes: [types.GET_LIST_SUIT] },
      guard: (_, { suit }) => !!suit.next_page,
      send: (_, { suit }) => ({ page: suit.next_page, limit: pageSize }),
      keep: ({ data }, { suitList }) => listed(data, suitList),
    }),
    getListSuitNoMore: setter(types.GET_LIST_SUIT_NOMORE, () => ({ statusMore: '' })),
    likeSuit: request<With<{ place_id: number }>>({
      type: types.LIKE_SUIT,
      endpoint: 'LikeSuit',
      status: 'statusLikeUnlike',
      send: sendData,
    }),
    unlikeSuit: request<With<{ place_id: number }>>({
      type: types.UNLIKE_SUIT,
      endpoint: 'UnlikeSuit',
      status: 'statusLikeUnlike',
      send: sendData,
    }),
    setSeeGuide: setter(types.SET_SEE_GUIDE, () => ({ seeGuide: true })),
    notLikeSuit: setter(types.NOT_LIKE_SUIT, () => ({ notLikeSuit: true })),
  }),
  handlers,
})

function listed(data: SuitcaseList | undefined, before: SuitcaseList['places'] = []) {
  const { places = [], page = 1, next_page = 0, total = 0 } = data ?? {}
  return { suitList: [...before, ...places], page, next_page, totalList: total }
}

export const suit = creators
export const registerSuit = register

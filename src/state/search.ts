import { feature } from './feature'
import { only } from './persistence'
import { types } from './types'

interface SearchHistory {
  /** Keywords, the newest last: of the experience searches, and of the destination searches. */
  history: string[]
  historyDestination: string[]
}

declare module './slices' {
  interface Slices {
    search: SearchHistory
  }
}

const initial: SearchHistory = { history: [], historyDestination: [] }

const without = (keywords: string[], keyword: string) => keywords.filter((each) => each !== keyword)

function withNewest(keywords: string[], text: string) {
  const keyword = text.trim()
  return keyword ? [...without(keywords.slice(-4), keyword), keyword] : keywords
}

const { creators, register } = feature({
  key: 'search',
  initial,
  stored: only('history'),
  rows: (_, setter) => ({
    add: setter<string>(types.ADD_SEARCH_HISTORY, ({ history }, keyword) => ({
      history: withNewest(history, keyword),
    })),
    remove: setter<string>(types.REMOVE_SEARCH_HISTORY, ({ history }, keyword) => ({
      history: without(history, keyword),
    })),
    clear: setter(types.CLEAR_SEARCH_HISTORY, () => initial),
    addDestination: setter<string>(
      types.ADD_SEARCH_HISTORY_DESTINATION,
      ({ historyDestination }, keyword) => ({ historyDestination: withNewest(historyDestination, keyword) }),
    ),
    removeDestination: setter<string>(
      types.REMOVE_SEARCH_HISTORY_DESTINATION,
      ({ historyDestination }, keyword) => ({ historyDestination: without(historyDestination, keyword) }),
    ),
    clearDestination: setter(types.CLEAR_SEARCH_HISTORY_DESTINATION),
  }),
  handlers: { [types.CLEAR_DATA]: (slice) => slice },
})

/** The keywords that people searched for; signing out clears them with `clear`. */
export const search = creators
export const searchSlice = register()

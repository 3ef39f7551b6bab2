import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { DestinationCategory, DestinationFilter } from '../records'

export const initial = {
  message: '' as unknown,
  /** Of the searches. */
  status: '' as Status,
  statusCategory: '' as Status,
  /** What the home, the filter screen and the search build up together. */
  filter: {} as DestinationFilter,
  /** The last five keywords, the newest first. */
  recentSearch: [] as string[],
  category: [] as DestinationCategory[],
}

type DestinationSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    destination: DestinationSlice
  }
}

export const handlers: Handlers<DestinationSlice> = {
  // The traveller sees one history, above the first search and below the field.
  [types.REMOVE_SEARCH_HISTORY_DESTINATION]: ({ recentSearch, ...slice }, { payload }) => ({
    ...slice,
    recentSearch: recentSearch.filter((keyword) => keyword !== payload),
  }),
}

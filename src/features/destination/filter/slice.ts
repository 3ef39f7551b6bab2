import type { Status } from '@/state/slices'
import type { DestinationCategory, DestinationFilter } from '../records'

export const initial = {
  message: '' as unknown,
  /** The status of the last search. */
  status: '' as Status,
  statusCategory: '' as Status,
  /** The filters that are set on the home, the filter screen and the search screen. */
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

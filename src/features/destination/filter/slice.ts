import type { Status } from '@/state/slices'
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

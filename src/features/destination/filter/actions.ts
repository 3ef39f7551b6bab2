import { feature, sendData, type With } from '@/state/feature'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import type { DestinationCategory, DestinationFilter, DestinationList, DestinationSearch } from '../records'
import { initial } from './slice'

const kept = 5

const { creators, register } = feature({
  key: 'destination',
  initial,
  stored: only('recentSearch'),
  keptOnStartAnew: ['filter', 'recentSearch'],
  rows: (request, setter) => ({
    // Every screen holds its own results.
    searchWithFilter: request<With<DestinationSearch>, DestinationList>({
      type: types.SEARCH_WITH_FILTER,
      outcome: 'SEARCH',
      endpoint: 'Search',
      status: 'status',
      busy: 'statusSearch',
      send: sendData,
    }),
    getCategory: request<never, { data: DestinationCategory[] }>({
      type: types.GET_CATEGORY,
      endpoint: 'Category',
      status: 'statusCategory',
      timing: { debounce: 100 },
      keep: ({ data }) => ({ category: data?.data ?? [] }),
    }),

    addFilter: setter<With<DestinationFilter>>(types.ADD_FILTER, ({ filter }, { data }) => ({
      filter: { ...filter, ...data },
    })),
    resetFilter: setter(types.RESET_FILTER, () => ({ filter: {} })),
    setSearch: setter<{ keyword: string }>(types.SET_SEARCH, ({ recentSearch }, { keyword }) => ({
      recentSearch: [keyword, ...recentSearch].slice(0, kept),
    })),
    removeSearch: setter<{ index: number }>(types.REMOVE_SEARCH, ({ recentSearch }, { index }) => ({
      recentSearch: recentSearch.filter((_, each) => each !== index),
    })),
  }),
})

export const destination = creators
export const destinationSlice = register()

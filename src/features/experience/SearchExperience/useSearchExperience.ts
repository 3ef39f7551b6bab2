import { useRef } from 'react'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { paginationLimit } from '@/state/heldList'
import { useDidMount } from '@/utilities/hooks'
import { useTopOfResults } from '@/widgets/search/useTopOfResults'
import type { ExperienceSearchParams } from '../records'
import { useExperienceList } from '../useExperienceList'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SEARCH_EXPERIENCE]: { screen?: 'search' | 'category'; data?: ExperienceSearchParams }
  }
}

export interface SearchExperienceProps extends ScreenProps<typeof name.SEARCH_EXPERIENCE> {
  navigation: { setParams(params: { getSearch(query: { keyword: string }): void }): void }
}

export function useSearchExperience({ route: { params }, navigation }: SearchExperienceProps) {
  const { load, ...list } = useExperienceList()
  // A ref: the header and the filter screen keep an old `search`, which must read the newest filter.
  const filter = useRef<ExperienceSearchParams>({ page: 1, limit: paginationLimit, order: 'name' })

  function search(fields?: ExperienceSearchParams) {
    filter.current = { ...filter.current, ...fields }
    load(filter.current)
  }
  function _onRefresh() {
    search()
    if (params?.screen) search(params.data)
  }
  useDidMount(() => {
    navigation.setParams({ getSearch: ({ keyword }) => search({ query: keyword }) })
    _onRefresh()
  })

  const { order, type, theme_id, query, from_price, to_price } = filter.current
  return {
    list,
    scroller: useTopOfResults(list.params),
    type,
    isFiltered: order !== 'name' || !!(type || theme_id || query || from_price || to_price),
    _onRefresh,
    toggleType: (pressed: 'online' | 'offline') => search({ type: pressed === type ? undefined : pressed }),
    openFilter: () => service.navigate(name.FILTER_SEARCH_EXPERIENCE, { filter: filter.current, cb: search }),
  }
}

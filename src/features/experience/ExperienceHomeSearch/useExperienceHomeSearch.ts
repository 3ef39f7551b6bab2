import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { home } from '@/features/destination/homeTab/actions'
import type { ExperienceArea } from '@/features/destination/records'
import { paginationLimit } from '@/state/heldList'
import { useDidMount } from '@/utilities/hooks'
import { useTopOfResults } from '@/widgets/search/useTopOfResults'
import { experience } from '../actions'
import type { ExperienceSearchParams, ExperienceTheme } from '../records'
import { useExperienceList } from '../useExperienceList'
import { filteredSearch, firstSearch, nextSearch, type SearchEntry, type SearchFilter } from './searches'

export function useExperienceHomeSearch(entry: SearchEntry = {}) {
  const dispatch = useDispatch()
  const { load, more, ...list } = useExperienceList()
  const [loadingArea, setLoadingArea] = useState(false)
  const [experienceCategory, setCategories] = useState<ExperienceTheme[]>()
  const [allAreaListSlice, setAreas] = useState<ExperienceArea[]>([])

  // The search whose results are shown, and on which the next one builds. The filter screen reads it later.
  const param = useRef<ExperienceSearchParams>(firstSearch(entry))
  const { params, next: next_page, total: totalItem } = list
  if (params)
    param.current = { ...params, meta: { page: params.page, next_page, limit: paginationLimit, totalItem } }

  const onSearch = (keyword?: string, areaId?: number, areaName?: string) =>
    load(nextSearch(param.current, keyword, areaId, areaName))

  useDidMount(() => {
    onSearch()
    dispatch(
      experience.getAllCategories({
        onStart: () => setLoadingArea(true),
        onDone: () => setLoadingArea(false),
      }),
    )
    dispatch(experience.getCategory({ cb: ({ data }) => setCategories(data) }))
    dispatch(home.getAllArea({ cb: ({ data = [] }) => setAreas(data.slice(0, 8)) }))
  })

  return {
    list,
    loadingArea,
    param,
    experienceCategory,
    allAreaListSlice,
    scroller: useTopOfResults(params),
    onSearch,
    onApply: (filter: SearchFilter) => load(filteredSearch(param.current, filter)),
    onEndReached: () => more({ meta: param.current.meta }),
  }
}

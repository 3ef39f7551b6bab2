import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { location } from '@/platform/location'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { showMessageError } from '@/utilities/messages'
import type { SearchParams } from '@/widgets/headers/SearchHeader'
import { destination } from '../filter/actions'
import { type ChipOrder, hasOrder, latlngOf, orderIn, type SearchMode, toggledOrder } from '../filter/orders'
import { useDestinationList } from '../filter/useDestinationList'
import { sendPosition } from '../location/sendPosition'
import type { DestinationFilter, DestinationSearch } from '../records'

const isSet = ([, value]: [string, unknown]) => !!value

/** The request for a filter, with only the fields that are set. */
const questionOf = ({ keyword, area_name: _, latlng: __, ...fields }: DestinationFilter): DestinationSearch =>
  Object.fromEntries(Object.entries({ query: keyword, ...fields }).filter(isSet))

export function useSearch(mode: SearchMode, setParams: (params: SearchParams) => void) {
  const dispatch = useDispatch()
  const position = useSelector(selectors.userLocation)
  // The position is sent only when the results are sorted by distance.
  const list = useDestinationList(({ order }) =>
    hasOrder(order, 'nearby') ? { latlng: latlngOf(position) } : {},
  )
  const filter = useSelector(selectors.getFilterSearch)
  const recent = useSelector(selectors.getRecentSearch)
  // The header keeps the callback given to it below; the ref lets it search with the newest filter.
  const latest = useRef(search)
  latest.current = search
  const [hasSearched, setSearched] = useState(false)
  const areaNames = useRef<Record<string, string | undefined>>({})

  function search(change: DestinationFilter = {}) {
    const next = { ...filter, ...change }
    dispatch(destination.addFilter({ data: change }))
    setSearched(true)
    if (next.area_id) areaNames.current[next.area_id] = next.area_name
    list.load(questionOf(next))
  }

  async function findPosition() {
    const isGranted = (await location.requestPermission(true)) === 'granted'
    // Without a position the search works as well.
    if (isGranted && !position?.latitude) sendPosition(dispatch, () => {}).catch(() => undefined)
  }

  useDidMount(() => {
    setParams({
      cbFilter(choice) {
        const { order, ...others } = choice as DestinationFilter
        latest.current({ ...others, order: orderIn(mode, order) })
      },
    })
    findPosition().catch(() => showMessageError(translator.t('cannot_access_location')))
    if (mode && mode !== 'home') search()
  })
  useEffect(() => () => void dispatch(destination.resetFilter()), [])

  const { query, area_id = '' } = list.params ?? {}
  return {
    list,
    filter,
    /** The keyword and area of the results shown: until new results have come, the filter can differ. */
    answered: { keyword: query, area_id, area_name: areaNames.current[area_id] },
    recent,
    /** Before the first search, the panel with recent keywords shows. */
    hasSearched,
    onRefresh: hasSearched ? () => search() : undefined,
    /** Searches for a new keyword in all areas; the other filters stay. */
    onSearch(keyword: string) {
      if (keyword && !recent.includes(keyword)) dispatch(destination.setSearch({ keyword }))
      search({ keyword, area_id: undefined, area_name: undefined })
    },
    onFilter: search,
    onOrder: (key: ChipOrder) => search({ order: toggledOrder(filter.order, key, mode) }),
    onCategory: (id: string) => search({ category_id: id === filter.category_id ? '' : id }),
    removeRecent: (index: number) => dispatch(destination.removeSearch({ index })),
  }
}

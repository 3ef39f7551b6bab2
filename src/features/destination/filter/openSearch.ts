import type { Dispatch } from 'redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { DestinationFilter } from '../records'
import { destination } from './actions'
import type { SearchMode } from './orders'

/** Opens the search with a first filter. */
export function openSearch(dispatch: Dispatch, screen: SearchMode, data: DestinationFilter) {
  dispatch(destination.addFilter({ data }))
  service.navigate(name.SEARCH, { screen, keyword: data.keyword })
}

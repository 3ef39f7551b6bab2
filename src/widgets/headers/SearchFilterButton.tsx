import { type RouteProp, useRoute } from '@react-navigation/native'
import { useSelector } from 'react-redux'
import { IcFilter, IcFilterActive } from '@/asset/icons/actions'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { haveFilterSearch } from '@/state/globalSelectors'
import { HeaderButton } from './HeaderButton'
import type { SearchParams } from './SearchHeader'

/** Opens the filter of the destination search, and passes what was chosen there to the screen. */
export function SearchFilterButton() {
  const { params } = useRoute<RouteProp<{ search: SearchParams | undefined }>>()
  const isActive = useSelector(haveFilterSearch)
  const openFilter = () =>
    service.navigate(name.FILTER_SEARCH, { cb: (result: unknown) => params?.cbFilter?.(result) })
  return (
    <HeaderButton icon={isActive ? <IcFilterActive /> : <IcFilter />} label="filter" onPress={openFilter} />
  )
}

import { useState } from 'react'
import { useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { useDidMount } from '@/utilities/hooks'
import { AppEvent } from '@/widgets/events'
import { destination } from '../filter/actions'
import { type ChipOrder, latlngOf, toggledOrder } from '../filter/orders'
import { useDestinationList } from '../filter/useDestinationList'
import { home } from '../homeTab/actions'

export function useDestinationTab() {
  const location = useSelector(selectors.userLocation)
  const [chosen, setChosen] = useState({ order: '', category_id: '' })
  const list = useDestinationList(() => ({ latlng: latlngOf(location) }))
  const categories = useAnswer(destination.getCategory)
  const popular = useAnswer(home.getPopular)
  const nearby = useAnswer(home.getNearby)

  function search(now: typeof chosen) {
    setChosen(now)
    const { order, category_id } = now
    list.load({ order, ...(category_id && { category_id }) })
  }
  function loadRows() {
    popular.load()
    nearby.load()
  }
  function onRefresh() {
    AppEvent.send('REFRESH_DESTINATION')
    categories.load()
    loadRows()
    search(chosen)
  }
  useDidMount(onRefresh)
  useUserChange(loadRows)

  return {
    list,
    chosen,
    categories,
    popular,
    /** Missing until the traveller's position is known. */
    nearby: location?.latitude ? nearby : undefined,
    onRefresh,
    onOrder: (key: ChipOrder) => search({ ...chosen, order: toggledOrder(chosen.order, key) }),
    onCategory: (id: string) => search({ ...chosen, category_id: id === chosen.category_id ? '' : id }),
  }
}

import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { OptionFilterCell } from '@/widgets/cells/OptionFilterCell'
import { RadioButtonOptionCell } from '@/widgets/cells/RadioButtonOptionCell'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { ExploreAreaCategory } from '@/widgets/search/ExploreAreaCategory'
import { FilterGroup, FilterScreen } from '@/widgets/search/FilterScreen'
import { destination } from '../filter/actions'
import { hasOrder, switched } from '../filter/orders'
import { home } from '../homeTab/actions'
import type { DestinationFilter } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.FILTER_SEARCH]: { cb(choice: DestinationFilter): void }
  }
}

const orders = [
  ['rating', 'rating_search'],
  ['nearby', 'nearest_distance'],
  ['crowd_level', 'density_quit_to_solid'],
] as const

/** How the results of the search are sorted, and of which kind and area they are. */
export default function FilterSearch({ route }: ScreenProps<typeof name.FILTER_SEARCH>) {
  const dispatch = useDispatch()
  const stored = useSelector(selectors.getFilterSearch)
  const categories = useSelector(selectors.getCategorySearch)
  const [order, setOrder] = useState(stored.order ?? '')
  const [category, setCategory] = useState(stored.category_id)
  const [area, setArea] = useState<{ area_id?: string; area_name?: string }>({})
  const areas = useAnswer(home.getAllArea)
  const askCategories = () => void dispatch(destination.getCategory())
  const categoryLoad = useLoadState((root) => root.destination.statusCategory, askCategories)
  useDidMount(() => {
    askCategories()
    areas.load()
  })
  const { t, tCA } = translator

  const show = (choice: DestinationFilter) => {
    route.params.cb({ area_id: undefined, area_name: undefined, ...choice })
    service.goBack()
  }
  // The category stays: the search may have been opened for it.
  const reset = () => show({ order: '', crowd_level: '', has_chse_certificate: 0 })

  return (
    <FilterScreen
      clearText={t('reset_filter')}
      onClear={reset}
      showText={tCA('show_results')}
      onShow={() => show({ order, category_id: category, ...area })}
    >
      <FilterGroup title={t('sort_by')}>
        <View style={tw`flex-row flex-wrap gap-2`}>
          {orders.map(([key, label]) => (
            <OptionFilterCell
              key={key}
              label={key === 'nearby' ? tCA(label) : t(label)}
              selected={hasOrder(order, key)}
              onPress={() => setOrder(switched(order, key))}
            />
          ))}
        </View>
      </FilterGroup>
      <FilterGroup title={tCA('title_category')}>
        {categories.map(({ category_id, category_name }) => (
          <RadioButtonOptionCell
            key={category_id}
            label={category_name}
            active={category === String(category_id)}
            onPress={() => setCategory(String(category_id))}
          />
        ))}
        {categoryLoad.hasFailed && !categories.length && <LoadFailed onRetry={categoryLoad.retry} />}
      </FilterGroup>
      {areas.hasFailed && !areas.data ? (
        <LoadFailed onRetry={areas.retry} />
      ) : (
        <ExploreAreaCategory
          title={tCA('by_city')}
          data={areas.data}
          selectedArea={Number(area.area_id)}
          onPress={(id, area_name) => setArea({ area_id: String(id), area_name })}
        />
      )}
    </FilterScreen>
  )
}

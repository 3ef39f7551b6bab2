import { useState } from 'react'
import type { ExperienceArea } from '@/features/destination/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { ExploreAreaCategory } from '@/widgets/search/ExploreAreaCategory'
import { FilterGroup, FilterScreen } from '@/widgets/search/FilterScreen'
import { ThemeOptions } from '../category/ThemeOptions'
import { type SearchFilter, sortOrType } from '../ExperienceHomeSearch/searches'
import type { ExperienceTheme } from '../records'
import { PriceRange } from '../search/PriceRange'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SEARCH_EXPERIENCE_FILTER]: {
      param: SearchFilter
      listTheme?: readonly ExperienceTheme[]
      areaList?: readonly ExperienceArea[]
      onApplyFilter(filter: SearchFilter): void
    }
  }
}

type Props = ScreenProps<typeof name.SEARCH_EXPERIENCE_FILTER>

export default function SearchExperienceFilter({ route: { params } }: Props) {
  const { t, tCA } = translator
  const [filter, setFilter] = useState(() => {
    const { type, from_price, to_price, theme_id, theme_name, area_id, area_name } = params.param
    return { type, from_price, to_price, theme_id, theme_name, area_id, area_name }
  })
  const { type, from_price, to_price, theme_id, area_id } = filter
  const choose = (fields: SearchFilter) => setFilter((now) => ({ ...now, ...fields }))
  const apply = (chosen: SearchFilter) => {
    params.onApplyFilter(chosen)
    service.goBack()
  }
  return (
    <FilterScreen
      clearText={tCA('clear_filter')}
      onClear={() => apply({ from_price: 0, to_price: 0, resetFilter: true })}
      showText={tCA('show_results')}
      onShow={() => apply(filter)}
      disabled={!(type || from_price || to_price || theme_id || area_id)}
    >
      <FilterGroup title={t('sort_by')}>
        <FilterChips
          selected={type}
          options={[
            { id: sortOrType.price, label: t('label_filter_price') },
            { id: sortOrType.online, label: tCA('online'), disabled: params.param.order === 'nearby' },
            { id: sortOrType.offline, label: t('label_on_the_spot') },
          ]}
          onPress={(chosen) => choose({ type: chosen })}
        />
      </FilterGroup>
      <FilterGroup title={t('price_range')}>
        <PriceRange
          from={from_price}
          to={to_price}
          onChangeFrom={(amount) => choose({ from_price: amount })}
          onChangeTo={(amount) => choose({ to_price: amount })}
        />
      </FilterGroup>
      <FilterGroup title={t('category')}>
        <ThemeOptions
          themes={params.listTheme}
          selected={theme_id}
          onSelect={(theme) => choose({ theme_id: theme.theme_id, theme_name: theme.theme_name })}
        />
      </FilterGroup>
      <ExploreAreaCategory
        title={tCA('by_city')}
        data={params.areaList}
        selectedArea={area_id}
        onPress={(areaId, areaName) => choose({ area_id: areaId, area_name: areaName })}
      />
    </FilterScreen>
  )
}

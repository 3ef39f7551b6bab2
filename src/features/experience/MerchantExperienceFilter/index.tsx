import { useState } from 'react'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { FilterGroup, FilterScreen } from '@/widgets/search/FilterScreen'
import { ThemeOptions } from '../category/ThemeOptions'
import { type MerchantExperienceFilterParam, noFilter } from '../organizer/filter'
import type { ExperienceTheme } from '../records'
import { PriceRange } from '../search/PriceRange'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MERCHANT_EXPERIENCE_FILTER]: {
      param: MerchantExperienceFilterParam
      listTheme?: readonly ExperienceTheme[]
      onApplyFilter(param: MerchantExperienceFilterParam): void
    }
  }
}

type Props = ScreenProps<typeof name.MERCHANT_EXPERIENCE_FILTER>

const sorts = () =>
  [
    { id: 1, label: translator.t('label_filter_price') },
    { id: 2, label: 'Online' },
    { id: 3, label: 'On The Spot' },
  ] as const

export default function MerchantExperienceFilter({ route: { params } }: Props) {
  const [chosen, setChosen] = useState(params.param)
  const choose = (fields: Partial<MerchantExperienceFilterParam>) =>
    setChosen((now) => ({ ...now, ...fields }))
  const apply = (param: MerchantExperienceFilterParam) => {
    params.onApplyFilter(param)
    service.goBack()
  }
  const { t, tCA } = translator
  return (
    <FilterScreen
      clearText={t('clear_filter')}
      onClear={() => apply(noFilter)}
      showText={tCA('show_results')}
      onShow={() => apply(chosen)}
    >
      <FilterGroup title={t('sort_by')}>
        <FilterChips options={sorts()} selected={chosen.sortBy} onPress={(sortBy) => choose({ sortBy })} />
      </FilterGroup>
      <FilterGroup title={t('price_range')}>
        <PriceRange
          from={chosen.minPrice}
          to={chosen.maxPrice}
          onChangeFrom={(minPrice = 0) => choose({ minPrice })}
          onChangeTo={(maxPrice = 0) => choose({ maxPrice })}
        />
      </FilterGroup>
      <FilterGroup title={t('category')}>
        <ThemeOptions
          themes={params.listTheme}
          selected={chosen.category}
          onSelect={({ theme_id }) => choose({ category: theme_id })}
        />
      </FilterGroup>
    </FilterScreen>
  )
}

import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { LabelFilterCell } from '@/widgets/cells/LabelFilterCell'
import { OptionFilterCell } from '@/widgets/cells/OptionFilterCell'
import { FilterScreen } from '@/widgets/search/FilterScreen'
import { experience } from '../actions'
import { ThemeOptions } from '../category/ThemeOptions'
import type { ExperienceSearchParams, ExperienceTheme } from '../records'
import { PriceRange } from '../search/PriceRange'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.FILTER_SEARCH_EXPERIENCE]: { filter: ExperienceSearchParams; cb(choice: Choice): void }
  }
}

type Choice = Pick<ExperienceSearchParams, 'theme_id' | 'order' | 'from_price' | 'to_price'>

type Props = ScreenProps<typeof name.FILTER_SEARCH_EXPERIENCE>

const amount = (price: Choice['from_price']) => Number(price) || undefined
const digits = (price?: number) => String(price ?? '')

export default function SearchFilterExperience({ route: { params } }: Props) {
  const { t } = translator
  const dispatch = useDispatch()
  const { filter, cb } = params
  const [listTheme, setThemes] = useState<ExperienceTheme[]>([])
  const [theme_id, setTheme] = useState(filter.theme_id || 0)
  const [order, setOrder] = useState(filter.order)
  const [from, setFrom] = useState(amount(filter.from_price))
  const [to, setTo] = useState(amount(filter.to_price))

  useDidMount(() =>
    dispatch(
      experience.getAllCategories({
        cb: ({ data }) => setThemes([...(data?.kelvaro_today ?? []), ...(data?.surprise_me ?? [])]),
      }),
    ),
  )
  const reset = () => {
    setTheme(0)
    setOrder('name')
    setFrom(undefined)
    setTo(undefined)
  }
  const show = () => {
    cb({ theme_id: String(theme_id), order, from_price: digits(from), to_price: digits(to) })
    service.goBack()
  }
  return (
    <FilterScreen clearText={t('reset_filter')} onClear={reset} showText={t('show')} onShow={show}>
      <View>
        <LabelFilterCell label={t('sort_by')} />
        <View style={tw`flex-row flex-wrap gap-2`}>
          <OptionFilterCell
            label={t('label_filter_price')}
            selected={order === 'price'}
            onPress={() => setOrder('price')}
          />
          {filter.type !== 'online' && (
            <OptionFilterCell
              label={t('nearest')}
              selected={order === 'nearby'}
              onPress={() => setOrder('nearby')}
            />
          )}
        </View>
      </View>
      <View>
        <LabelFilterCell label={t('price_range')} />
        <PriceRange
          from={from}
          to={to}
          placeholders={['Min', 'Max']}
          onChangeFrom={setFrom}
          onChangeTo={setTo}
        />
      </View>
      {listTheme.length > 0 && (
        <View>
          <LabelFilterCell label={t('title_category')} />
          <ThemeOptions
            themes={listTheme}
            selected={theme_id}
            onSelect={(theme) => setTheme(theme.theme_id)}
          />
        </View>
      )}
    </FilterScreen>
  )
}

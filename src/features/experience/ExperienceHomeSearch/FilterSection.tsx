import type { RefObject } from 'react'
import { View } from 'react-native'
import type { ExperienceArea } from '@/features/destination/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { FilterButton } from '@/widgets/search/FilterButton'
import type { ExperienceSearchParams, ExperienceTheme } from '../records'
import { type SearchFilter, sortOrType } from './searches'

interface Props {
  loading?: boolean
  listTheme?: readonly ExperienceTheme[]
  areaList?: readonly ExperienceArea[]
  onApply(filter: SearchFilter): void
  param: RefObject<ExperienceSearchParams>
}

/** The filter that was applied last. All search screens share it. */
let applied: SearchFilter = {}

const popular = { id: 1, filter: { popular: 1, order: 'rating' } } as const
const nearby = { id: 2, filter: { popular: 0, order: 'nearby' } } as const

/** The chip to highlight: that of the search whose results are shown, not the one pressed last. */
function chipOf({ popular: isPopular, order }: ExperienceSearchParams) {
  if (isPopular) return popular.id
  return order === nearby.filter.order ? nearby.id : undefined
}

export function FilterSection({ loading = false, listTheme, areaList = [], onApply, param }: Props) {
  const { t } = translator
  const { theme_id, type, from_price, to_price, area_id } = applied
  const selected = chipOf(param.current)
  const apply = (filter: SearchFilter) => {
    onApply(filter)
    applied = filter
  }
  const pressChip = (id: number) =>
    apply(id === selected ? {} : id === popular.id ? popular.filter : nearby.filter)
  const openFilter = () =>
    service.navigate(name.SEARCH_EXPERIENCE_FILTER, {
      param: {
        ...param.current,
        type: param.current.typeFromFilter,
        from_price: Number(param.current.from_price) || 0,
        to_price: Number(param.current.to_price) || 0,
      },
      listTheme,
      areaList,
      onApplyFilter: apply,
    })

  return (
    <View style={[tw`mb-5 min-h-9 flex-row items-center gap-2`, loading && waiting]}>
      <FilterButton
        isActive={!!(theme_id || type || from_price || to_price || area_id)}
        onPress={openFilter}
      />
      <FilterChips
        color="gray3"
        selected={selected}
        options={[
          { id: popular.id, label: t('trending') },
          { id: nearby.id, label: t('nearly'), disabled: type === sortOrType.online },
        ]}
        onPress={pressChip}
      />
    </View>
  )
}

/** Nothing can be chosen while the list loads: the next search builds on the one whose results are shown. */
const waiting = { opacity: 0.4, pointerEvents: 'none' } as const

import { ScrollView } from 'react-native'
import { useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { SearchFilterCell } from '@/widgets/cells/SearchFilterCell'
import { type ChipOrder, hasOrder, type SearchMode } from './orders'

interface Props {
  order?: string
  category_id?: string
  mode?: SearchMode
  onOrder(key: ChipOrder): void
  onCategory(id: string): void
}

const orders: [ChipOrder, 'closest' | 'trending'][] = [
  ['nearby', 'closest'],
  ['trending', 'trending'],
]

/** Chips that sort places, and chips that choose one category. */
export function ChipRow({ order, category_id, mode, onOrder, onCategory }: Props) {
  const categories = useSelector(selectors.getCategorySearch)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={tw`grow-0`}
      contentContainerStyle={tw`gap-2 px-5 py-2`}
    >
      {orders.map(([key, label]) => (
        <SearchFilterCell
          key={key}
          label={translator.t(label)}
          disabled={key === mode}
          selected={key !== mode && hasOrder(order, key)}
          onPress={() => onOrder(key)}
        />
      ))}
      {categories.map(({ category_id: id, category_name }) => (
        <SearchFilterCell
          key={id}
          label={category_name}
          selected={category_id === String(id)}
          onPress={() => onCategory(String(id))}
        />
      ))}
    </ScrollView>
  )
}

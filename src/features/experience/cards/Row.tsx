import { Fragment, type ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { LoadState } from '../../../state/useLoadState'
import { LoadFailed } from '../../../widgets'
import { useLasting } from './useLasting'

interface Props<Item> extends LoadState {
  items: readonly Item[]
  isLoading: boolean
  /** Shown in the place of each entry while they load, and `places` times while there are none. */
  placeholder: ReactNode
  places: number
  renderItem(item: Item, index: number): ReactNode
  /** After the items. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A row that scrolls sideways and is as high while it loads as afterwards. */
export function Row<Item>({ items, placeholder, places, renderItem, children, style, ...list }: Props<Item>) {
  const isLoading = useLasting(list.isLoading)
  if (!items.length && list.hasFailed) return <LoadFailed onRetry={list.retry} />
  const entries =
    items.length || list.isLoaded
      ? [...items.map(renderItem), children].map((entry) => entry && (isLoading ? placeholder : entry))
      : Array.from({ length: places }, () => placeholder)
  return (
    <ScrollView
      horizontal
      scrollEnabled={items.length > 0}
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={styles.row}
    >
      {entries.map((entry, index) => entry && <Fragment key={index}>{entry}</Fragment>)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, gap: 20 },
})

import { Fragment, type ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { LoadState } from '@/state/useLoadState'
import { LoadFailed } from '../empty/LoadFailed'

interface Props<Item> extends LoadState {
  items: readonly Item[]
  /** Shown `placeholderCount` times until there are items. A refresh leaves the old items in place. */
  placeholder: ReactNode
  placeholderCount: number
  renderItem(item: Item, index: number): ReactNode
  /** After the items. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A row that scrolls sideways. While it loads, the placeholders give it the same height. */
export function Row<Item>({
  items,
  placeholder,
  placeholderCount,
  renderItem,
  children,
  style,
  ...list
}: Props<Item>) {
  if (!items.length && list.hasFailed) return <LoadFailed onRetry={list.retry} />
  const entries =
    items.length || list.isLoaded
      ? [...items.map(renderItem), children]
      : Array.from({ length: placeholderCount }, () => placeholder)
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

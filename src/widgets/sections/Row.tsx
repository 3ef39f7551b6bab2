import { Fragment, type ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { LoadState } from '@/state/useLoadState'
import { LoadFailed } from '../empty/LoadFailed'

interface Props<Item> extends LoadState {
  items: readonly Item[]
  /** Shown `places` times before there are any; a refresh leaves what is there. */
  placeholder: ReactNode
  places: number
  renderItem(item: Item, index: number): ReactNode
  /** After the items. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A row that scrolls sideways and is as high while it loads as afterwards. */
export function Row<Item>({ items, placeholder, places, renderItem, children, style, ...list }: Props<Item>) {
  if (!items.length && list.hasFailed) return <LoadFailed onRetry={list.retry} />
  const entries =
    items.length || list.isLoaded
      ? [...items.map(renderItem), children]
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

import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { Fragment, memo, type ReactElement, type Ref, useMemo, useState } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { inRows } from '@/utilities/lists'
import { type FrameProps, KeyboardFrame } from './KeyboardFrame'
import { ListCell } from './ListCell'
import { type ScrollingProps, scrolling } from './scrolling'

interface ListProps extends Partial<Omit<FlashListProps<any>, 'data' | 'renderItem' | 'keyExtractor'>> {
  ref?: Ref<FlashListRef<any>>
  numColumns?: number
  columnWrapperStyle?: StyleProp<ViewStyle>
}

interface Props<Row> extends FrameProps, ScrollingProps {
  data?: readonly Row[] | null
  renderItem(info: { item: Row; index: number }): ReactElement | null
  /** A function, or the name of the field that identifies a row. */
  keyExtractor?: ((row: Row, index: number) => string) | (keyof Row & string)
  flatListStyle?: StyleProp<ViewStyle>
  onScrollFlatList?: FlashListProps<Row>['onScroll']
  flatListProps?: ListProps
}

function List<Row>({ data, renderItem, keyExtractor, flatListProps = {}, ...props }: Props<Row>) {
  const { numColumns = 1, columnWrapperStyle, ref, ...listProps } = flatListProps
  const lines = useMemo(() => inRows(data ?? [], numColumns), [data, numColumns])

  // A sticky line is drawn twice: the Tab key and screen readers must find only one of the two.
  const [stuck, setStuck] = useState(-1)

  // The index is needed, too: if the server's list changes between two pages, both may hold the same row.
  const keyOf = (row: Row, index: number) =>
    typeof keyExtractor === 'function'
      ? keyExtractor(row, index)
      : `${keyExtractor ? row?.[keyExtractor] : ''}-${index}`

  const drawLine = (line: Row[], first: number, isCovered: boolean) => {
    // The list reuses its boxes for other rows. The key gives each row a state of its own.
    const cells = line.map((item, column) => (
      <Fragment key={keyOf(item, first + column)}>{renderItem({ item, index: first + column })}</Fragment>
    ))
    return (
      <View
        aria-hidden={isCovered}
        {...({ inert: isCovered } as ViewProps)}
        style={numColumns > 1 && [tw`flex-row`, columnWrapperStyle]}
      >
        {cells}
      </View>
    )
  }

  return (
    <KeyboardFrame
      ListHeaderComponent={props.ListHeaderComponent}
      ListFooterComponent={props.ListFooterComponent}
      disableKeyboardListener={props.disableKeyboardListener}
      safeAreaViewStyle={props.safeAreaViewStyle}
    >
      <FlashList
        ref={ref}
        {...scrolling(props, props.flatListStyle)}
        data={lines}
        renderItem={({ item, index, target }) =>
          drawLine(item, index * numColumns, index === stuck && target === 'Cell')
        }
        onChangeStickyIndex={setStuck}
        CellRendererComponent={ListCell}
        keyExtractor={(line, index) => keyOf(line[0]!, index * numColumns)}
        // Otherwise new rows at the top would stay out of sight after a refresh.
        maintainVisibleContentPosition={{ disabled: true }}
        onScroll={props.onScrollFlatList}
        // Asks for the next page one screen before the end, so that users rarely have to wait for it.
        onEndReachedThreshold={1}
        {...listProps}
      />
    </KeyboardFrame>
  )
}

/** A screen that is one list. The boxes of rows that have scrolled out of sight are reused. */
export const ContainerFlatListWrap = memo(List) as typeof List

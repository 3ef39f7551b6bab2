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

  // A line that sticks is drawn a second time: keys and screen readers must meet it once.
  const [stuck, setStuck] = useState(-1)

  // The field alone would not do: pages of a list that changes meanwhile may hold a row twice.
  const keyOf = (row: Row, index: number) =>
    typeof keyExtractor === 'function'
      ? keyExtractor(row, index)
      : `${keyExtractor ? row?.[keyExtractor] : ''}-${index}`

  const drawLine = (line: Row[], first: number, isCovered: boolean) => {
    // The list uses its boxes again and again; by its key a row still begins with a state of its own.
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
        // What is new at the top shall be seen after a refresh.
        maintainVisibleContentPosition={{ disabled: true }}
        onScroll={props.onScrollFlatList}
        // A screen ahead: who scrolls on meets the next rows, not the end of these.
        onEndReachedThreshold={1}
        {...listProps}
      />
    </KeyboardFrame>
  )
}

/** A screen that is a list, with boxes that are used again and again. */
export const ContainerFlatListWrap = memo(List) as typeof List

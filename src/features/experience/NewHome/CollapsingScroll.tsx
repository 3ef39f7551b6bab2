import type { FlashListRef } from '@shopify/flash-list'
import { type ComponentProps, type RefObject, useMemo } from 'react'
import { Animated, type ViewProps } from 'react-native'

interface Props extends ComponentProps<typeof Animated.ScrollView> {
  /** Follows the scroll position; on phones natively, without JavaScript for every step. */
  offset: Animated.Value
  onScroll?(event: object): void
}

export function CollapsingScroll({ offset, onScroll, ...props }: Props) {
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: true,
        listener: onScroll,
      }),
    [offset, onScroll],
  )
  return <Animated.ScrollView {...props} onScroll={follow} />
}

/** Scrolls along when something above the visible part changes its height, so that this part stays still. */
export const keepInSight = (list: FlashListRef<any> | null, offset: number) =>
  list?.scrollToOffset({ offset, animated: false })

/** Nothing to do on phones: see the web version. */
export const scrollFromHeader = (_list: RefObject<FlashListRef<any> | null>): ViewProps => ({})

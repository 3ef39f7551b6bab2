import type { FlashListRef } from '@shopify/flash-list'
import { type ComponentProps, type RefObject, useMemo } from 'react'
import { Animated, type ViewProps } from 'react-native'

interface Props extends ComponentProps<typeof Animated.ScrollView> {
  /** Follows the scrolling, on phones without a detour through the app's code. */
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

/** Follows a change above what is in sight. */
export const keepInSight = (list: FlashListRef<any> | null, offset: number) =>
  list?.scrollToOffset({ offset, animated: false })

/** Phones leave a drag that begins on the header to it. */
export const dragsOver = (_list: RefObject<FlashListRef<any> | null>): ViewProps => ({})

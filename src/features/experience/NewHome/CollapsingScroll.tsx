import type { FlashListRef } from '@shopify/flash-list'
import { type ComponentProps, useMemo } from 'react'
import { Animated } from 'react-native'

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

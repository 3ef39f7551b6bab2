import type { FlashListRef } from '@shopify/flash-list'
import type { ComponentProps, RefObject, TouchEvent, WheelEvent } from 'react'
import { type Animated, type NativeScrollEvent, ScrollView, type ViewProps } from 'react-native'

interface Props extends ComponentProps<typeof ScrollView> {
  offset: Animated.Value
  onScroll?(event: { nativeEvent: NativeScrollEvent }): void
}

export const CollapsingScroll = ({ offset, onScroll, ...props }: Props) => (
  <ScrollView
    {...props}
    onScroll={(event) => {
      // A list behind another screen reports that it is at the top and has no height: neither counts.
      if (!event.nativeEvent.layoutMeasurement.height) return
      offset.setValue(event.nativeEvent.contentOffset.y)
      onScroll?.(event)
    }}
    onLayout={(event) => {
      props.onLayout?.(event)
      // The last scroll events are lost if another screen opens while the list moves: this one replaces them.
      const box = (event.nativeEvent as unknown as { target: HTMLElement }).target
      if (event.nativeEvent.layout.height) box.dispatchEvent(new Event('scroll'))
    }}
  />
)

/** Browsers keep the visible part still by themselves. */
export const keepInSight = (_list: FlashListRef<any> | null, _offset: number) => {}

/** After a flick the list scrolls on as far as the finger would have moved in this many milliseconds. */
const glide = 250

/**
 * Browsers don't scroll the list when the finger or the mouse is on a button of the header, which lies above
 * the list but is no part of it. These handlers scroll it.
 */
export function scrollFromHeader(list: RefObject<FlashListRef<any> | null>): ViewProps {
  const scrollBy = (top: number, behavior?: ScrollBehavior) =>
    (list.current?.getScrollableNode() as HTMLElement | undefined)?.scrollBy({ top, behavior })
  let last = { y: 0, at: 0 }
  let speed = 0
  const handlers = {
    onWheel: ({ deltaY }: WheelEvent) => scrollBy(deltaY),
    onTouchStart({ touches, timeStamp }: TouchEvent) {
      last = { y: touches[0]!.clientY, at: timeStamp }
      speed = 0
    },
    onTouchMove({ touches, timeStamp }: TouchEvent) {
      const y = touches[0]!.clientY
      scrollBy(last.y - y)
      speed = (last.y - y) / Math.max(timeStamp - last.at, 1)
      last = { y, at: timeStamp }
    },
    onTouchEnd({ timeStamp }: TouchEvent) {
      // If the finger rested before it was lifted, the list stays where it is.
      if (speed && timeStamp - last.at < 50) scrollBy(speed * glide, 'smooth')
    },
    style: { touchAction: 'none' },
  }
  return handlers as unknown as ViewProps
}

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
      // Behind another screen it has no height and says that it is at the top; it will be back where it was.
      if (!event.nativeEvent.layoutMeasurement.height) return
      offset.setValue(event.nativeEvent.contentOffset.y)
      onScroll?.(event)
    }}
    onLayout={(event) => {
      props.onLayout?.(event)
      // A screen that opened while this one still scrolled has swallowed the end of it.
      const box = (event.nativeEvent as unknown as { target: HTMLElement }).target
      if (event.nativeEvent.layout.height) box.dispatchEvent(new Event('scroll'))
    }}
  />
)

/** The browser does it by itself. */
export const keepInSight = (_list: FlashListRef<any> | null, _offset: number) => {}

/** A flick goes on for so many milliseconds. */
const glide = 250

/**
 * Browsers scroll only what holds the finger or the pointer, and the header lies beside the list: it hands on what
 * begins on its buttons.
 */
export function dragsOver(list: RefObject<FlashListRef<any> | null>): ViewProps {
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
      // A finger that rests before it lifts has stopped the list.
      if (speed && timeStamp - last.at < 50) scrollBy(speed * glide, 'smooth')
    },
    style: { touchAction: 'none' },
  }
  return handlers as unknown as ViewProps
}

import type { FlashListRef } from '@shopify/flash-list'
import type { ComponentProps } from 'react'
import { type Animated, type NativeScrollEvent, ScrollView } from 'react-native'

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

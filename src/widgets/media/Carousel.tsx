import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type StyleProp,
  useWindowDimensions,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { maxAppWidth } from '@/platform/page'
import { isNative } from '../base/animation'
import { groupLabel } from '../base/groupLabel'
import { snapping, useMouseDrag } from './snapping'

interface Props<Item> {
  data?: readonly Item[] | null
  renderItem(item: Item, index: number): ReactNode
  height: number
  /** By default as wide as the app. */
  width?: number
  /** The width of one slide; the current one stands in the middle. */
  itemWidth?: number
  /** The size of the slides beside the current one; 1 is the same size. */
  sideScale?: number
  defaultIndex?: number
  loop?: boolean
  /** Milliseconds after which the next slide comes by itself. */
  autoplay?: number
  onSnapToItem?(index: number): void
  /** What the slides show, for screen readers. */
  label?: string
  style?: StyleProp<ViewStyle>
}

/** Slides that follow the finger and stop one by one. Only those in sight and their neighbours are drawn. */
export function Carousel<Item>(props: Props<Item>) {
  const window = useWindowDimensions()
  const {
    renderItem,
    height,
    width = Math.min(window.width, maxAppWidth),
    itemWidth = width,
    sideScale = 1,
  } = props
  const { loop = false, autoplay, defaultIndex = 0, onSnapToItem } = props
  const data = props.data ?? []
  const count = data.length
  // A loop has its slides three times in a row, and returns to the copies in the middle after each move.
  const [rounds, start] = loop && count > 1 ? [3, count + defaultIndex] : [1, defaultIndex]

  const strip = useRef<ScrollViewInstance>(null)
  const isTouched = useRef(false)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [offset] = useState(() => new Animated.Value(start * itemWidth))
  const [position, setPosition] = useState(start)
  useMouseDrag(strip, itemWidth)

  const go = (to: number, animated: boolean) => strip.current?.scrollTo({ x: to * itemWidth, animated })

  useEffect(() => {
    if (!autoplay || count < 2) return
    const timer = setInterval(() => {
      if (!isTouched.current) go((position + 1) % (count * rounds), true)
    }, autoplay)
    return () => clearInterval(timer)
  }, [position, autoplay, count])

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const next = Math.round(nativeEvent.contentOffset.x / itemWidth)
    if (next !== position && next < count * rounds) {
      setPosition(next)
      if (next % count !== position % count) onSnapToItem?.(next % count)
    }
    clearTimeout(resting.current)
    if (rounds === 1) return
    resting.current = setTimeout(() => {
      if (!isTouched.current && Math.floor(next / count) !== 1) go(count + (next % count), false)
    }, 150)
  }

  /** Keeps the current slide in place when slides are added or removed. */
  const settle = () => {
    const to = rounds > 1 ? count + (position % count) : Math.min(position, count - 1)
    if (to > 0) go(to, false)
  }

  const reach = Math.ceil(width / itemWidth / 2) + 1
  const isNear = (index: number) => {
    const apart = Math.abs(index - position)
    return apart <= reach || (rounds > 1 && Math.min(apart % count, count - (apart % count)) <= reach)
  }
  /** Whether the slide is a copy, which a browser's Tab key must skip. */
  const isCopy = (index: number) => rounds > 1 && index !== position && Math.floor(index / count) !== 1
  const slideAt = (index: number) => {
    const item = data[index % count]
    const inputRange = [index - 1, index, index + 1].map((each) => each * itemWidth)
    const scale = offset.interpolate({
      inputRange,
      outputRange: [sideScale, 1, sideScale],
      extrapolate: 'clamp',
    })
    return (
      <Animated.View
        key={index}
        {...({ inert: isCopy(index) } as ViewProps)}
        style={[{ width: itemWidth, height, transform: [{ scale }] }, snapping.slide]}
      >
        {item !== undefined && isNear(index) && renderItem(item, index % count)}
      </Animated.View>
    )
  }

  return (
    <Animated.ScrollView
      ref={strip}
      // Once it has the focus, the arrow keys turn the slides.
      tabIndex={0}
      {...groupLabel(props.label)}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollEventThrottle={16}
      onContentSizeChange={settle}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: isNative,
        listener: follow,
      })}
      // The slides don't move by themselves while the user is in them with the keyboard.
      onFocus={({ target }) => {
        isTouched.current = !!(target as unknown as Partial<Element>).matches?.(':focus-visible')
      }}
      onBlur={() => {
        isTouched.current = false
      }}
      onTouchStart={() => {
        isTouched.current = true
      }}
      onTouchEnd={() => {
        isTouched.current = false
      }}
      onTouchCancel={() => {
        isTouched.current = false
      }}
      style={[{ width, height, flexGrow: 0 }, snapping.strip, props.style]}
      contentContainerStyle={{ paddingHorizontal: (width - itemWidth) / 2 }}
    >
      {Array.from({ length: count * rounds }, (_, index) => slideAt(index))}
    </Animated.ScrollView>
  )
}

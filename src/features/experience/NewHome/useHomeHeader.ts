import type { FlashListRef } from '@shopify/flash-list'
import { useMemo, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, type NativeScrollEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { bannerOf } from '@/features/destination/homeTab/daytime'
import { size } from '@/theme'
import type { ExperienceListItem } from '../records'
import { keepInSight, scrollFromHeader } from './CollapsingScroll'
import type { TabBarHandle } from './TabBar'

/** The least height of the greeting, and the height of the search bar below the status bar. */
export const greetingHeight = 180
export const searchHeight = 72

/** Of the list's upper corners. The banner shows behind them. */
export const cornerRadius = 24

/** Larger than any scroll position. */
const end = 99999

/** Moves along with the list until `distance` is reached. */
const along = (offset: Animated.Value, distance: number) =>
  offset.interpolate({ inputRange: [0, distance, end], outputRange: [0, -distance, -distance] })

/**
 * The home's header shows a picture for the time of day, and collapses to the search bar while the list
 * scrolls. Its heights are calculated first, so that nothing jumps; measuring corrects them for large text.
 */
export function useHomeHeader() {
  const { top } = useSafeAreaInsets()
  const [ImageSource] = useState(() => bannerOf(new Date().getHours()))
  const [headerOffset] = useState(() => new Animated.Value(0))
  const [searchBarLayout, setSearchBarLayout] = useState({ height: top + searchHeight })
  const [imageSize, setImageSize] = useState({
    width: size.fullWidth,
    height: greetingHeight + top + searchHeight,
  })
  const measured = useRef({ header: false, searchBar: false })
  const listRef = useRef<FlashListRef<ExperienceListItem[]>>(null)
  const [dragProps] = useState(() => scrollFromHeader(listRef))
  const tabBarRef = useRef<TabBarHandle>(null)
  const stickyTabBarRef = useRef<TabBarHandle>(null)
  const sectionsHeight = useRef(end)
  const isUnder = useRef(false)
  const scrolled = useRef(0)

  const collapse = imageSize.height - searchBarLayout.height
  const shifts = useMemo(
    () => ({
      translateY: along(headerOffset, collapse),
      bannerY: along(headerOffset, collapse + cornerRadius),
      // The picture fades out, so that the search bar of the collapsed header lies on a plain colour.
      pictureOpacity: headerOffset.interpolate({
        inputRange: [0, collapse],
        outputRange: [1, 0],
        extrapolate: 'clamp',
      }),
    }),
    [collapse],
  )

  /** The offset at which the list's own tab bar, right below the sections, reaches the search bar. */
  const tabBarOffset = () => collapse + sectionsHeight.current

  return {
    ImageSource,
    headerOffset,
    ...shifts,
    listRef,
    dragProps,
    tabBarRef,
    stickyTabBarRef,
    imageSize,
    listPlacement: { marginTop: searchBarLayout.height, paddingTop: collapse },
    onLayoutImageBackground({ nativeEvent }: LayoutChangeEvent) {
      const { width, height } = nativeEvent.layout
      if (!width || measured.current.header) return
      measured.current.header = true
      setImageSize({ width, height })
    },
    onLayoutSearchBar({ nativeEvent }: LayoutChangeEvent) {
      if (measured.current.searchBar) return
      measured.current.searchBar = true
      setSearchBarLayout(nativeEvent.layout)
    },
    /** The sections grow as their data arrives. Behind another screen they report no size: it is ignored. */
    onLayoutSections({ nativeEvent }: LayoutChangeEvent) {
      const { width, height } = nativeEvent.layout
      if (width) sectionsHeight.current = height
    },
    /** Shows the sticky tab bar while the list's own one is under the header. */
    onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
      scrolled.current = nativeEvent.contentOffset.y
      isUnder.current = scrolled.current >= tabBarOffset()
      tabBarRef.current?.show(!isUnder.current)
      stickyTabBarRef.current?.show(isUnder.current)
    },
    /** For `Unfolding`: keeps the visible part of the list still when the height above it changes. */
    sections: {
      isPassed: (top: number) => scrolled.current > collapse + top,
      onGrow: (growth: number) => keepInSight(listRef.current, scrolled.current + growth),
    },
    /** Scrolls back to the first experience if the user is further down in the list. */
    showTabList() {
      if (isUnder.current) listRef.current?.scrollToOffset({ offset: tabBarOffset(), animated: false })
    },
  }
}

import type { FlashListRef } from '@shopify/flash-list'
import { useMemo, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, type NativeScrollEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { bannerOf } from '@/features/destination/homeTab/daytime'
import { size } from '@/theme'
import type { ExperienceListItem } from '../records'
import { dragsOver, keepInSight } from './CollapsingScroll'
import type { TabBarHandle } from './TabBar'

/** The least that the greeting takes, and what the search bar takes below the status bar. */
export const greetingHeight = 180
export const searchHeight = 72

/** The list's white ground has round corners, in which the banner shows. */
export const corner = 24

/** Farther than anybody scrolls. */
const end = 99999

/** Moves along with the list until `distance` is reached. */
const along = (offset: Animated.Value, distance: number) =>
  offset.interpolate({ inputRange: [0, distance, end], outputRange: [0, -distance, -distance] })

/**
 * The header over the list: it shows the time of day, and collapses to the search bar while the list scrolls. Its
 * heights are known before it is laid out, so that nothing jumps; the layout only corrects them for large letters.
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
  const [drags] = useState(() => dragsOver(listRef))
  const tabBarRef = useRef<TabBarHandle>(null)
  const stickyTabBarRef = useRef<TabBarHandle>(null)
  const sectionsHeight = useRef(end)
  const isUnder = useRef(false)
  const scrolled = useRef(0)

  const collapse = imageSize.height - searchBarLayout.height
  const shifts = useMemo(
    () => ({
      translateY: along(headerOffset, collapse),
      bannerY: along(headerOffset, collapse + corner),
      // The search bar comes to rest on the plain sky.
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
    drags,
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
    /** The sections grow with their answers. Behind another screen they have no size, and keep the last one. */
    onLayoutSections({ nativeEvent }: LayoutChangeEvent) {
      const { width, height } = nativeEvent.layout
      if (width) sectionsHeight.current = height
    },
    /** The sticky tab bar takes over where the list's own one slips under the header. */
    onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
      scrolled.current = nativeEvent.contentOffset.y
      isUnder.current = scrolled.current >= tabBarOffset()
      tabBarRef.current?.show(!isUnder.current)
      stickyTabBarRef.current?.show(isUnder.current)
    },
    /** For what comes or goes above the part in sight, which shall not move. */
    sections: {
      isPassed: (top: number) => scrolled.current > collapse + top,
      onGrow: (growth: number) => keepInSight(listRef.current, scrolled.current + growth),
    },
    /** Back to the beginning of the experiences, for somebody who is in their midst. */
    showTabList() {
      if (isUnder.current) listRef.current?.scrollToOffset({ offset: tabBarOffset(), animated: false })
    },
  }
}

import { FlashList } from '@shopify/flash-list'
import { memo, useCallback, useMemo, useState } from 'react'
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'
import { InfoPermissionPanel } from '@/features/destination/location/InfoPermissionPanel'
import { selectors } from '@/state/selectors'
import { colors, size, tw } from '@/theme'
import { pairArray } from '@/utilities/lists'
import { Image } from '@/widgets/base/Image'
import { RefreshControl } from '@/widgets/base/RefreshControl'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ListCell } from '@/widgets/containers/ListCell'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { boxes } from '../offer/CardListExperienceCell'
import type { ExperienceListItem } from '../records'
import { CityArea } from './CityArea'
import { CollapsingScroll } from './CollapsingScroll'
import { ExperienceByMood } from './ExperienceByMood'
import { ExperienceByTab } from './ExperienceByTab'
import { GreetingHeader } from './GreetingHeader'
import { NearestExperience } from './NearestExperience'
import { PopularExperience } from './PopularExperience'
import { SearchBar } from './SearchBar'
import { ListTabBar, StickyTabBar } from './TabBar'
import { TopCategory } from './TopCategory'
import { Unfolding } from './Unfolding'
import { cornerRadius, useHomeHeader } from './useHomeHeader'
import { useNewHome } from './useNewHome'

export default function NewHome() {
  const header = useHomeHeader()
  const { list, tabBar, isLocationSaved, ...home } = useNewHome(header.showTabList)
  const { marginTop, paddingTop } = header.listPlacement
  const hasPosition = !!useSelector(selectors.userLocation)?.latitude

  const [drawScroll] = useState(() => (props: object) => (
    <CollapsingScroll offset={header.headerOffset} {...props} />
  ))
  // Not `numColumns`: with it, rows change their height when the screen that covered the home is closed.
  const rows = useMemo(() => pairArray(list.items), [list.items])
  const drawRow = useCallback(
    ({ item: row }: { item: ExperienceListItem[] }) => (
      <View style={tw`flex-row gap-5 px-5`}>
        {row.map((item, column) => (
          <ExperienceByTab key={column} item={item} isLocationSaved={isLocationSaved} />
        ))}
      </View>
    ),
    [isLocationSaved],
  )

  return (
    <View style={tw`flex-1 bg-white`}>
      <Banner {...header} />
      <Animated.View
        {...header.dragProps}
        style={[styles.header, header.dragProps.style, { transform: [{ translateY: header.translateY }] }]}
        onLayout={header.onLayoutImageBackground}
      >
        <GreetingHeader />
        <SearchBar isAllNotificationRead={home.isAllNotificationRead} onLayout={header.onLayoutSearchBar} />
        <StickyTabBar ref={header.stickyTabBarRef} {...tabBar} />
      </Animated.View>
      <FlashList
        ref={header.listRef}
        data={rows}
        renderItem={drawRow}
        CellRendererComponent={ListCell}
        keyExtractor={keyOf}
        renderScrollComponent={drawScroll}
        style={{ marginTop }}
        contentContainerStyle={{ paddingTop, paddingBottom: 24 }}
        ListHeaderComponentStyle={styles.sections}
        ListHeaderComponent={
          <>
            <View style={tw`pb-6`} onLayout={header.onLayoutSections}>
              <Unfolding {...header.sections}>
                {home.showPermissionBar && (
                  <View style={tw`px-5 pt-5`}>
                    <InfoPermissionPanel onPress={home.askLocationAgain} />
                  </View>
                )}
              </Unfolding>
              <ExperienceByMood isLocationSaved={isLocationSaved} />
              <TopCategory />
              <PopularExperience isLocationSaved={isLocationSaved} />
              <Unfolding {...header.sections}>
                {hasPosition && <NearestExperience isLocationSaved={isLocationSaved} />}
              </Unfolding>
              <CityArea />
            </View>
            <ListTabBar ref={header.tabBarRef} {...tabBar} />
          </>
        }
        ListEmptyComponent={<Loaded of={list} placeholder={<LoadingCells />} />}
        ListFooterComponent={<NextPage of={list.nextPage} />}
        onEndReached={list.more}
        onEndReachedThreshold={0.9}
        onScroll={header.onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={home.refreshHome} />}
        // Otherwise the list would keep its old rows in sight when another tab brings new ones above them.
        maintainVisibleContentPosition={{ disabled: true }}
      />
    </View>
  )
}

const keyOf = (_: unknown, index: number) => String(index)

/** Covers the picture behind the greeting with the colour of its sky, on which white text can be read. */
const shade = (sky: string) =>
  ({ backgroundImage: `linear-gradient(155deg, ${sky} 30%, ${sky.replace(')', ',0)')} 62%)` }) as ViewStyle

/** On wide screens the bottom of the picture is cut off, too, because the greeting needs the sky. */
const mostSkyCut = 48

function Banner({ ImageSource, imageSize, bannerY, pictureOpacity }: ReturnType<typeof useHomeHeader>) {
  const height = imageSize.height + cornerRadius
  const pictureHeight = (imageSize.width * 320) / 390
  const picture = { height: pictureHeight, top: Math.max(height - pictureHeight, -mostSkyCut) }
  return (
    <Animated.View
      style={[
        styles.banner,
        { height, backgroundColor: ImageSource.sky, transform: [{ translateY: bannerY }] },
      ]}
    >
      <Animated.View style={[picture, { opacity: pictureOpacity }]}>
        <Image source={ImageSource.picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, shade(ImageSource.sky)]} />
      </Animated.View>
    </Animated.View>
  )
}

/** As high as the screen, so that the tab bar keeps its place at the top while another tab loads. */
const LoadingCells = memo(() => (
  <View style={styles.loading}>
    {[0, 1].map((row) => (
      <Shimmer key={row} style="mt-[18px] flex-row gap-5">
        <Grey style={[tw`rounded-3`, boxes.grid]} />
        <Grey style={[tw`rounded-3`, boxes.grid]} />
      </Shimmer>
    ))}
  </View>
))

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  sections: {
    backgroundColor: colors.white,
    borderTopLeftRadius: cornerRadius,
    borderTopRightRadius: cornerRadius,
  },
  // The header comes before the list, so screen readers begin with it. `zIndex` draws it above the list.
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  loading: { minHeight: size.fullHeight, paddingHorizontal: 20 },
})

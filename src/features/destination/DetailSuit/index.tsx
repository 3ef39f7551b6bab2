import { useRef, useState } from 'react'
import { Animated, type ScrollViewInstance, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcLeftBack, IcShare } from '@/asset/icons/actions'
import { IcPinPoint } from '@/asset/icons/places'
import type { PlaceId } from '@/features/contribution/destination/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { RoundButton } from '@/widgets/buttons/RoundButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { PlacePicture } from '../place/PlacePicture'
import { DetailSuitBar } from './DetailSuitBar'
import { PlaceSummary } from './PlaceSummary'
import { RouteSheet } from './RouteSheet'
import { TopBar } from './TopBar'
import { tabs } from './tabs'
import { useDetailSuit } from './useDetailSuit'

declare module '@/navigation/name' {
  interface RouteParams {
    /** `cb` is called once the screen has closed. */
    [name.DETAIL_SUIT]: { place_id: PlaceId; cb?(): void }
  }
}

const pictureHeight = 375
/** Where the tabs' rounded panel begins: it overlaps the picture. */
const panelTop = 330
const barHeight = 56

/** A place: how it looks, whether it is open and full, and how to get there. */
export default function DetailSuit({ route }: ScreenProps<typeof name.DETAIL_SUIT>) {
  const { place_id, cb } = route.params
  const screen = useDetailSuit(place_id, cb)
  const { general } = screen
  const place = general.data
  const [selectedTab, setSelectedTab] = useState(0)
  const [scrollY] = useState(() => new Animated.Value(0))
  const scroll = useRef<ScrollViewInstance>(null)
  const scrolled = useRef(0)
  const routeSheet = useRef<SheetHandle>(null)
  const { top } = useSafeAreaInsets()
  const bar = top + barHeight
  const { t } = translator

  const onSelectTab = (tab: number) => {
    setSelectedTab(tab)
    // If the tabs already stick to the top, scrolls so that the chosen tab shows from its beginning.
    const stuck = panelTop - bar
    if (scrolled.current > stuck) scroll.current?.scrollTo({ y: stuck, animated: false })
  }

  return (
    <View style={tw`fill`}>
      <TopBar
        scrollY={scrollY}
        height={bar}
        inset={top}
        title={place?.name}
        left={
          <RoundButton
            icon={<IcLeftBack width={20} height={20} />}
            label={t('back')}
            onPress={service.goBack}
          />
        }
        right={
          <>
            <RoundButton
              icon={<IcShare width={18} height={18} />}
              label={t('share')}
              onPress={screen._doShare}
            />
            <HeartButton name={place?.name} isSaved={screen.isSaved} onPress={screen._onSave} />
          </>
        }
      />
      <ContainerScrollViewWrap
        disableKeyboardListener
        isUnderStatusBar
        scrollViewStyle={tw`p-0`}
        scrollViewProps={{ ref: scroll, stickyHeaderIndices: [1], scrollEventThrottle: 16, bounces: false }}
        onScrollScrollView={({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y
          scrollY.setValue(scrolled.current)
        }}
        ListFooterComponent={
          place && (
            <FooterBar>
              <Button
                text={t('goto_route')}
                leftIcon={<IcPinPoint width={20} height={20} stroke={colors.white} />}
                disabled={!place.gmaps_url}
                onPress={() => routeSheet.current?._onOpen()}
              />
            </FooterBar>
          )
        }
      >
        <View style={{ height: pictureHeight, marginBottom: panelTop - pictureHeight - bar }}>
          <TouchableOpacity
            accessibilityLabel={t('photos')}
            disabled={!place?.main_image}
            onPress={() =>
              place &&
              service.push(name.REVIEW_IMAGE, { files: place.main_image, image_source: place.image_source })
            }
          >
            <PlacePicture {...place} style={{ height: pictureHeight }} />
          </TouchableOpacity>
          {place ? (
            <View style={styles.band}>
              <PlaceSummary place={place} />
            </View>
          ) : (
            general.hasFailed && (
              // Placed above the tabs' header, whose transparent part covers the picture and takes taps.
              <View
                style={[
                  tw`absolute inset-x-5 rounded-4 bg-white`,
                  { bottom: pictureHeight - panelTop + bar + 8 },
                ]}
              >
                <LoadFailed onRetry={general.retry} />
              </View>
            )
          )}
        </View>
        <View style={{ paddingTop: bar, pointerEvents: 'box-none' }}>
          <DetailSuitBar selected={selectedTab} onPress={onSelectTab} />
        </View>
        <View style={tw`bg-white px-4 pb-8 pt-2`}>{tabs[selectedTab]!.draw({ ...screen, place_id })}</View>
      </ContainerScrollViewWrap>
      <RouteSheet ref={routeSheet} gmaps_url={place?.gmaps_url} />
    </View>
  )
}

const styles = StyleSheet.create({
  // The padding keeps the texts above the tabs' panel.
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 60,
    paddingHorizontal: 16,
    paddingBottom: pictureHeight - panelTop + 16,
    pointerEvents: 'none',
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.5) 40%, rgba(0,0,0,0.75))',
  } as ViewStyle,
})

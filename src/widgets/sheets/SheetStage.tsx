import BottomSheet, {
  type BottomSheetBackgroundProps,
  BottomSheetFlatList,
  type BottomSheetHandleProps,
  BottomSheetScrollView,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { Activity, memo, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { translator } from '@/i18n'
import { colors } from '@/theme'
import { Boundary } from '../base/Boundary'
import { LoadFailed } from '../empty/LoadFailed'
import { Layer } from '../overlays/Layer'
import { TapShield } from '../overlays/TapShield'
import { CloseButton } from './CloseButton'
import { type OpenSheet, openSheets } from './openSheets'
import { SheetListContext } from './SheetList'

const slide = { duration: 250, easing: Easing.out(Easing.cubic) }
/** After this many milliseconds a sheet has stopped moving. */
const settled = slide.duration + 100

const handles = {
  slim: { height: 16, color: 'gray5', box: { paddingTop: 12 }, mark: { width: 36, height: 4 } },
  wide: { height: 25, color: 'outline', box: { paddingVertical: 10 }, mark: { width: 35, height: 5 } },
} as const

interface HandleProps extends BottomSheetHandleProps {
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

const Handle = ({ style, indicatorStyle }: HandleProps) => (
  <View aria-hidden style={[styles.handle, style]}>
    <View style={[styles.mark, indicatorStyle]} />
  </View>
)

/** Replaces the library's background, which screen readers announce as a slider. */
const Ground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
)

/**
 * The library makes room for the keyboard only once it knows which field has the focus (`target`). Any value
 * will do: while a sheet is open, only its own fields can have the focus.
 */
function FieldsOfSheet() {
  const { animatedKeyboardState } = useBottomSheetInternal()
  useEffect(() => animatedKeyboardState.set((state) => ({ ...state, target: 1 })), [])
  return null
}

/**
 * Catches taps while the sheet moves: the second tap of a double tap must not press what moves under the
 * finger.
 */
function Shield({ isClosing }: { isClosing: boolean }) {
  const [isNew, setNew] = useState(true)
  useEffect(() => {
    const end = setTimeout(() => setNew(false), settled)
    return () => clearTimeout(end)
  }, [])
  return (isNew || isClosing) && <TapShield />
}

const Panel = memo(({ sheet }: { sheet: OpenSheet }) => {
  const { id, isOpen, handle = 'slim', margin = 40, padding = 20, height, isList } = sheet
  const { closeOnDrag = true, closeOnBack = true, backdrop = 'overlay50' } = sheet
  const panel = useRef<BottomSheet>(null)
  const insets = useSafeAreaInsets()

  const close = () => openSheets.close(id)
  const closed = useEffectEvent(() => openSheets.closed(id))
  useEffect(() => {
    if (isOpen) return
    panel.current?.close()
    // The library does not report a closing during which the sheet's size has changed.
    const end = setTimeout(closed, settled)
    return () => clearTimeout(end)
  }, [isOpen])

  const index = useSharedValue(-1)
  const dim = useAnimatedStyle(() => ({ opacity: index.value + 1 }))
  // The library reports only its own animations, not that the user has dragged the sheet out of the window.
  useAnimatedReaction(
    () => index.value === -1,
    (isOut, wasOut) => {
      if (isOut && wasOut === false) scheduleOnRN(close)
    },
  )

  const look = handle === 'none' ? undefined : handles[handle]
  const below = Math.max(margin - (look?.height ?? 0), insets.bottom + 8, 16)
  const space = {
    flexGrow: height ? 1 : 0,
    paddingTop: look ? 0 : 16,
    paddingHorizontal: padding,
    paddingBottom: below,
  }
  const content = (
    <Boundary fallback={(retry) => <LoadFailed text={translator.t('screen_broken')} onRetry={retry} />}>
      {sheet.content}
    </Boundary>
  )
  return (
    <Layer kind="sheet" isOpen={isOpen} label={sheet.label} onBack={() => closeOnBack && close()}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: colors[backdrop] }, dim]}>
        <Pressable
          style={styles.fill}
          disabled={!closeOnBack}
          // The Tab key leaves this out: users of a keyboard close the sheet with Escape.
          tabIndex={-1}
          accessibilityRole="button"
          accessibilityLabel={translator.t('close_panel')}
          onPress={close}
        />
      </Animated.View>
      <BottomSheet
        ref={panel}
        animatedIndex={index}
        animationConfigs={slide}
        topInset={Math.max(insets.top, 24)}
        snapPoints={height ? [height === 'full' ? '100%' : height] : undefined}
        enableDynamicSizing={!height}
        enablePanDownToClose={closeOnDrag}
        enableOverDrag={false}
        keyboardBlurBehavior="restore"
        handleComponent={look ? Handle : null}
        handleStyle={look?.box}
        handleIndicatorStyle={
          look && [look.mark, { backgroundColor: colors[sheet.handleColor ?? look.color] }]
        }
        backgroundComponent={Ground}
        backgroundStyle={styles.panel}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        onAnimate={(_, next) => next === -1 && close()}
        onClose={() => openSheets.closed(id)}
      >
        <FieldsOfSheet />
        {isList ? (
          <View style={[styles.fill, space]}>{content}</View>
        ) : (
          <BottomSheetScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={space}
          >
            {sheet.withCloseButton && <CloseButton onPress={close} />}
            {content}
          </BottomSheetScrollView>
        )}
      </BottomSheet>
      <Shield isClosing={!isOpen} />
    </Layer>
  )
})

export function SheetStage({ sheets }: { sheets: readonly OpenSheet[] }) {
  return (
    <SheetListContext value={BottomSheetFlatList}>
      {sheets.map((sheet) => (
        // A sheet whose screen is not in front is only hidden, so that it keeps what has been typed in it.
        <Activity key={sheet.id} mode={openSheets.isWaiting(sheet) ? 'hidden' : 'visible'}>
          <GestureHandlerRootView style={StyleSheet.absoluteFill}>
            <Panel sheet={sheet} />
          </GestureHandlerRootView>
        </Activity>
      ))}
    </SheetListContext>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: {
    backgroundColor: colors.white,
    borderRadius: 0,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  handle: { alignItems: 'center' },
  mark: { borderRadius: 4 },
})

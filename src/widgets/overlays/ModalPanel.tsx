import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  Animated,
  Keyboard,
  PanResponder,
  ScrollView,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { translator } from '@/i18n'
import { statusbar } from '@/navigation/statusbar'
import { colors, fonts, tw } from '@/theme'
import { isNative } from '../base/animation'
import { Glyph } from '../base/Glyph'
import { KeyboardAvoidingView } from '../base/KeyboardAvoidingView'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { Layer } from './Layer'

interface Props {
  forceVisible?: boolean
  /** When the panel closes, the status bar is set for this route again. */
  routeName?: string
  title?: string
  /** `contentComponent` shows only if this is "component". */
  type?: string
  contentComponent?: ReactNode
  /** Called when the user wants to close the panel. It closes once `forceVisible` is false. */
  onClose?(): void
}

/** A panel at the bottom, above everything else. For what belongs to a screen use a `Sheet`. */
export function ModalPanel({ forceVisible = false, onClose = () => {}, ...props }: Props) {
  const { height } = useWindowDimensions()
  const [position] = useState(() => new Animated.Value(0))
  const [isDrawn, setDrawn] = useState(false)
  const slide = (toValue: number, duration: number) =>
    Animated.timing(position, { toValue, duration, useNativeDriver: isNative })

  // While the panel slides out it keeps its last content: the new props may be empty already.
  const content = useRef(props)
  if (forceVisible) content.current = props
  const { title, type, contentComponent } = content.current

  const latest = useRef({ ...props, onClose, slide, height })
  latest.current = { ...props, onClose, slide, height }

  useEffect(() => {
    if (!forceVisible) return
    Keyboard.dismiss()
    statusbar('modal')
    setDrawn(true)
    slide(1, 500).start()
    return () => {
      statusbar(latest.current.routeName)
      // Removed only after the animation, so that the second tap of a double tap presses nothing below.
      slide(0, 300).start(({ finished }) => finished && setDrawn(false))
    }
  }, [forceVisible])

  // Created only once: the handlers find the current props in `latest`.
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 8 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => position.setValue(1 - Math.max(dy, 0) / latest.current.height),
      onPanResponderRelease: (_, { dy, vy }) =>
        vy > 0.5 || dy > 120 ? latest.current.onClose() : latest.current.slide(1, 200).start(),
      onPanResponderTerminate: () => latest.current.slide(1, 200).start(),
    }),
  )

  if (!isDrawn) return null
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  return (
    <Layer kind="panel" isOpen={forceVisible} label={title} onBack={onClose}>
      <Animated.View style={[tw`absolute inset-0 bg-overlay20`, { opacity: position }]} />
      <KeyboardAvoidingView {...drag.panHandlers}>
        <Animated.View style={[tw`fill justify-end`, styles.moving, { transform: [{ translateY }] }]}>
          <SafeAreaView style={tw`max-h-[95%]`}>
            <View style={tw`shrink m-2 p-4 rounded-[2px] bg-white`}>
              <View style={tw`flex-row items-start justify-between gap-4 mb-4`}>
                <Typography role="heading" style={styles.title} color="blackTwo" containerStyle="shrink">
                  {title}
                </Typography>
                <TouchableOpacity
                  accessibilityLabel={translator.t('close_panel')}
                  hitSlop={8}
                  style={tw`w-8 h-8 rounded-full items-center justify-center`}
                  onPress={onClose}
                >
                  <Glyph name="ios-close-outline" size={28} color={colors.darkIndigo} />
                </TouchableOpacity>
              </View>
              {type === 'component' && (
                <ScrollView style={tw`grow-0 shrink`} alwaysBounceVertical={false}>
                  {contentComponent}
                </ScrollView>
              )}
            </View>
          </SafeAreaView>
        </Animated.View>
      </KeyboardAvoidingView>
    </Layer>
  )
}

const styles = {
  // Without this, a mouse that drags the panel down selects its text.
  moving: { userSelect: 'none' } as ViewStyle,
  title: { fontFamily: fonts.poppinsExtraBold, fontSize: 20, lineHeight: 24 },
} as const

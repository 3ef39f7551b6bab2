import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Modal, PanResponder, ScrollView, useWindowDimensions, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { translator } from '../../i18n'
import { statusbar } from '../../navigation/statusbar'
import { colors, fonts, tw } from '../../theme'
import { isNative } from '../base/animation'
import { Glyph } from '../base/Glyph'
import { KeyboardAvoidingView } from '../base/KeyboardAvoidingView'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

export interface ModalPanelHandle {
  /** To be called by an owner that has hidden the panel itself. */
  onDismiss(): void
}

interface Props {
  ref?: Ref<ModalPanelHandle>
  forceVisible?: boolean
  /** The route that gets its status bar back when the panel goes. */
  routeName?: string
  title?: string
  /** The content shows only with "component". */
  type?: string
  contentComponent?: ReactNode
  /** The user has closed the panel. */
  onClose?(): void
}

export function ModalPanel({ ref, forceVisible = false, onClose, ...props }: Props) {
  const { height } = useWindowDimensions()
  const [position] = useState(() => new Animated.Value(0))
  const slide = (toValue: number, duration: number) =>
    Animated.timing(position, { toValue, duration, useNativeDriver: isNative }).start()

  const onDismiss = () => {
    statusbar(props.routeName)
    slide(0, 200)
  }
  useImperativeHandle(ref, () => ({ onDismiss }))
  useEffect(() => {
    if (!forceVisible) return
    statusbar('modal')
    slide(1, 500)
  }, [forceVisible])

  const close = () => {
    onDismiss()
    onClose?.()
  }
  // The gesture is recognised once and for all, what it does changes with every drawing.
  const latest = useRef({ close, slide, height })
  latest.current = { close, slide, height }
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 8 && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => position.setValue(1 - Math.max(dy, 0) / latest.current.height),
      onPanResponderRelease: (_, { dy, vy }) =>
        vy > 0.5 || dy > 120 ? latest.current.close() : latest.current.slide(1, 200),
      onPanResponderTerminate: () => latest.current.slide(1, 200),
    }),
  )

  // While the panel fades away its owner may have emptied it already.
  const content = useRef(props)
  if (forceVisible) content.current = props
  const { title, type, contentComponent } = content.current
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  return (
    <Modal
      transparent
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      visible={forceVisible}
      onRequestClose={close}
    >
      <KeyboardAvoidingView style={tw`bg-overlay20`} {...drag.panHandlers}>
        <Animated.View style={[tw`fill justify-end`, { transform: [{ translateY }] }]}>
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
                  onPress={close}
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
    </Modal>
  )
}

const styles = { title: { fontFamily: fonts.poppinsExtraBold, fontSize: 20, lineHeight: 24 } }

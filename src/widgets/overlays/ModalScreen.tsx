import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, PanResponder, type StyleProp, View, type ViewStyle } from 'react-native'
import { service } from '@/navigation/service'
import { size, tw } from '@/theme'
import { isNative } from '../base/animation'
import { dropClick } from '../inputs/press'

interface Props {
  /** Called on a quick swipe to the right or upwards. Without it, the swipe goes back. */
  onFling?(): void
  /** How long the content takes to slide in, in milliseconds. */
  duration?: number
  /** Where the content stands on the dimmed screen; by default at the bottom edge. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The background of modal routes: the screen below is dimmed, and the content slides up over it. */
export function ModalScreen({ onFling = service.goBack, duration = 60, style, children }: Props) {
  const isFocused = useIsFocused()
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(shown, { toValue: isFocused ? 1 : 0, duration, useNativeDriver: isNative }).start()
  }, [isFocused])
  const latest = useRef(onFling)
  latest.current = onFling
  const [fling] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { vx, vy }) => vx > 0.5 || vy < -0.5,
      onPanResponderRelease() {
        dropClick()
        latest.current()
      },
    }),
  )
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [size.fullHeight, 0] })
  return (
    <View style={[tw`flex-1 justify-end bg-overlayDark`, style]} {...fling.panHandlers}>
      <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>
    </View>
  )
}

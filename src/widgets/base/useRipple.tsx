import { useRef, useState } from 'react'
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { colors } from '@/theme'
import { isNative } from './animation'

export interface RippleProps {
  /** Milliseconds until the ripple has its full size. */
  rippleDuration?: number
  rippleColor?: string
  rippleOpacity?: number
  /** Its widest diameter; 0 covers the whole pressable. */
  rippleSize?: number
  rippleContainerBorderRadius?: number
  /** It starts in the middle, not at the touch point. */
  rippleCentered?: boolean
  /** A ripple that runs is not interrupted by the next press. */
  rippleSequential?: boolean
  rippleFades?: boolean
}

const fading = 200

/** Returns the layer that shows the ripple, and the function that starts one. */
export function useRipple(props: RippleProps) {
  const { rippleDuration = 60, rippleColor = colors.black, rippleOpacity = 0.3, rippleSize = 0 } = props
  const {
    rippleContainerBorderRadius = 0,
    rippleCentered,
    rippleSequential = true,
    rippleFades = true,
  } = props
  const [growth] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(0))
  const box = useRef({ width: 0, height: 0 })
  const isRunning = useRef(false)
  const [circle, setCircle] = useState({ left: 0, top: 0, width: 0, height: 0, borderRadius: 0 })

  const start = ({ nativeEvent }: GestureResponderEvent) => {
    if (isRunning.current && rippleSequential) return
    isRunning.current = true
    const { width, height } = box.current
    const diameter = rippleSize || 2 * Math.hypot(width, height)
    const { locationX = width / 2, locationY = height / 2 } = rippleCentered ? {} : nativeEvent
    setCircle({
      left: locationX - diameter / 2,
      top: locationY - diameter / 2,
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
    })
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: isNative })
    growth.setValue(0)
    opacity.setValue(rippleOpacity)
    Animated.sequence([to(growth, 1, rippleDuration), to(opacity, 0, rippleFades ? fading : 0)]).start(
      ({ finished }) => {
        if (finished) isRunning.current = false
      },
    )
  }

  const layer = (
    <View
      aria-hidden
      style={[StyleSheet.absoluteFill, styles.clip, { borderRadius: rippleContainerBorderRadius }]}
      onLayout={({ nativeEvent }) => {
        box.current = nativeEvent.layout
      }}
    >
      <Animated.View
        style={[
          styles.circle,
          circle,
          { backgroundColor: rippleColor, opacity, transform: [{ scale: growth }] },
        ]}
      />
    </View>
  )
  return { start, layer }
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden', pointerEvents: 'none' },
  circle: { position: 'absolute' },
})

import { type ComponentProps, useState } from 'react'
import { Animated, Pressable, StyleSheet, type TouchableOpacity } from 'react-native'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

/**
 * React Native's `TouchableOpacity`, but fading as one picture: Android would fade the ground and the letters on it
 * apart, and leave a disabled button without a readable label.
 */
export function Fading({
  activeOpacity = 0.2,
  style,
  onPressIn,
  onPressOut,
  ...props
}: ComponentProps<typeof TouchableOpacity>) {
  const [opacity] = useState(() => new Animated.Value(1))
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(opacity, { toValue, duration, useNativeDriver: true }).start()
  const isFaded = StyleSheet.flatten(style)?.opacity !== undefined
  return (
    <AnimatedPressable
      {...props}
      needsOffscreenAlphaCompositing
      focusable={props.focusable !== false && !!props.onPress && !props.disabled}
      style={isFaded ? style : [style, { opacity }]}
      onPressIn={(event) => {
        fadeTo(activeOpacity, 150)
        onPressIn?.(event)
      }}
      onPressOut={(event) => {
        fadeTo(1, 250)
        onPressOut?.(event)
      }}
    />
  )
}

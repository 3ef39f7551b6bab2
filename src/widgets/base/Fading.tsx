import { type ComponentProps, useState } from 'react'
import { Animated, Pressable, StyleSheet, type TouchableOpacity } from 'react-native'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

/**
 * Like React Native's `TouchableOpacity`, but background and text fade as one picture. Otherwise Android
 * would fade each by itself, and the label of a disabled button could not be read.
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

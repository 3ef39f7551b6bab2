import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { colors, fonts, themeStyles, tw } from '@/theme'

interface Props {
  scrollY: Animated.Value
  /** Includes the system's status bar, which is `inset` high. */
  height: number
  inset: number
  title?: string
  left: ReactNode
  right: ReactNode
}

/**
 * Buttons on the picture of a place, and the white bar that appears behind them as it scrolls away. Rendered
 * before the page, so that the Tab key reaches the buttons first.
 */
export function TopBar({ scrollY, height, inset, title, left, right }: Props) {
  const opacity = scrollY.interpolate({ inputRange: [0, 100], outputRange: [0, 1], extrapolate: 'clamp' })
  return (
    <View
      style={[
        tw`absolute inset-x-0 top-0 z-10 px-1.5`,
        { height, paddingTop: inset, pointerEvents: 'box-none' },
      ]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <View style={tw`fill flex-row items-center`}>
        {left}
        <Animated.Text numberOfLines={1} style={[styles.title, { opacity }]}>
          {title}
        </Animated.Text>
        {right}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white, pointerEvents: 'none', ...themeStyles.bottomShadow },
  title: {
    flex: 1,
    paddingHorizontal: 4,
    fontFamily: fonts.poppinsSemibold,
    fontSize: 16,
    lineHeight: 22,
    color: colors.black60,
    pointerEvents: 'none',
  },
})

import { StyleSheet, View, type ViewStyle } from 'react-native'
import { highlight } from './highlight'

/** The highlight is a CSS animation, which goes on smoothly while the app's code is busy. */
export const Sweep = ({ duration }: { duration: number }) => (
  <View
    style={[
      StyleSheet.absoluteFill,
      highlight,
      styles.sweep,
      { animationDuration: `${duration}ms` } as ViewStyle,
    ]}
  />
)

const styles = StyleSheet.create({
  sweep: {
    animationKeyframes: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})

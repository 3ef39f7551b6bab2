import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { size } from '@/theme'
import { highlight } from './highlight'

export function Sweep({ duration }: { duration: number }) {
  const [progress] = useState(() => new Animated.Value(-size.fullWidth))
  useEffect(() => {
    const sweep = Animated.timing(progress, {
      toValue: size.fullWidth,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    })
    const loop = Animated.loop(sweep)
    loop.start()
    return () => loop.stop()
  }, [duration])
  return (
    <Animated.View style={[StyleSheet.absoluteFill, highlight, { transform: [{ translateX: progress }] }]} />
  )
}

import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { colors } from '@/theme'

/** Covers a picture while it loads, and then fades away. */
export function Veil({ isOpen }: { isOpen: boolean }) {
  const [opacity] = useState(() => new Animated.Value(1))
  useEffect(() => {
    if (isOpen) Animated.timing(opacity, { toValue: 0, duration: 150, useNativeDriver: true }).start()
  }, [isOpen])
  return <Animated.View style={[styles.veil, { opacity }]} />
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.iceBlue, pointerEvents: 'none' },
})

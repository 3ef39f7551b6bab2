import { type ReactNode, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { isNative } from '@/widgets/base/animation'

/** Its content springs into view, and again whenever `on` changes. */
export function Pop({ on, children }: { on?: unknown; children: ReactNode }) {
  const [scale] = useState(() => new Animated.Value(1))
  useEffect(() => {
    scale.setValue(0.85)
    Animated.spring(scale, { toValue: 1, friction: 5, tension: 90, useNativeDriver: isNative }).start()
  }, [on])
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
}

import { type ReactNode, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native'

interface Props {
  children: ReactNode
  /** Whether the list is scrolled past `top`, a distance from the beginning of the home's sections. */
  isPassed(top: number): boolean
  onGrow(growth: number): void
}

/** Content that can come or go while the home is in use. Its height is animated, except at the start. */
export function Unfolding({ children, isPassed, onGrow }: Props) {
  const [room, setRoom] = useState<Animated.Value>()
  const shown = useRef({ y: 0, height: 0 })

  // While another screen covers the home, sizes are reported as 0 and must be ignored.
  function follow({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!layout.width) return
    if (!room) setRoom(new Animated.Value(layout.height))
    else if (isPassed(shown.current.y)) room.setValue(layout.height)
    else Animated.timing(room, { toValue: layout.height, duration: 250, useNativeDriver: false }).start()
  }
  function keepPlace({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!layout.width) return
    const growth = layout.height - shown.current.height
    shown.current = layout
    if (growth && isPassed(layout.y)) onGrow(growth)
  }
  return (
    <Animated.View style={[styles.room, { height: room }]} onLayout={keepPlace}>
      <View onLayout={follow}>{children}</View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ room: { overflow: 'hidden' } })

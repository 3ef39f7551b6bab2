import { type ReactNode, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native'

interface Props {
  children: ReactNode
  /** Whether what begins at `top` of the sections has been scrolled past. */
  isPassed(top: number): boolean
  onGrow(growth: number): void
}

/** Room for what comes or goes while the home is in use. It opens gently; what is there from the start just is there. */
export function Unfolding({ children, isPassed, onGrow }: Props) {
  const [room, setRoom] = useState<Animated.Value>()
  const shown = useRef({ y: 0, height: 0 })

  // Behind another screen nothing has a width, and no size counts.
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

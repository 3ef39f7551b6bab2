import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Keyboard, type KeyboardEvent, View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  enabled?: boolean
  extraKeyboardPadding?: boolean
}

/**
 * Keeps its content above the keyboard. It measures its own position when the keyboard moves, so nobody has
 * to pass the height of the header above it. Android does not make this room itself for apps that draw from
 * edge to edge.
 */
export function KeyboardAvoidingView({ enabled = true, extraKeyboardPadding, style, ...props }: Props) {
  const box = useRef<ComponentRef<typeof View>>(null)
  const [room, setRoom] = useState(0)

  useEffect(() => {
    if (!enabled) return
    const makeRoom = (event: KeyboardEvent) =>
      box.current?.measureInWindow((_x, top, _width, height) => {
        const { screenY } = event.endCoordinates
        // With "Prefer Cross-Fade Transitions", iOS reports 0 when the keyboard closes.
        const covered = screenY && top + height - screenY
        Keyboard.scheduleLayoutAnimation(event)
        setRoom(covered > 0 ? covered + (extraKeyboardPadding ? 20 : 0) : 0)
      })
    // iOS reports the keyboard before it moves, Android after it has moved.
    const events = ['keyboardWillChangeFrame', 'keyboardDidShow', 'keyboardDidHide'] as const
    const listeners = events.map((event) => Keyboard.addListener(event, makeRoom))
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [enabled, extraKeyboardPadding])

  return <View ref={box} style={[{ flex: 1 }, style, room > 0 && { paddingBottom: room }]} {...props} />
}

import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Keyboard, type KeyboardEvent, View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  enabled?: boolean
  extraKeyboardPadding?: boolean
}

/**
 * Ends where the keyboard begins. It measures itself when the keyboard moves, so that nobody has to know how high the
 * header above it is; systems that draw from edge to edge leave this to the app on every phone.
 */
export function KeyboardAvoidingView({ enabled = true, extraKeyboardPadding, style, ...props }: Props) {
  const box = useRef<ComponentRef<typeof View>>(null)
  const [room, setRoom] = useState(0)

  useEffect(() => {
    if (!enabled) return
    const makeRoom = (event: KeyboardEvent) =>
      box.current?.measureInWindow((_x, top, _width, height) => {
        const covered = top + height - event.endCoordinates.screenY
        Keyboard.scheduleLayoutAnimation(event)
        setRoom(covered > 0 ? covered + (extraKeyboardPadding ? 20 : 0) : 0)
      })
    // iOS tells before the keyboard moves, Android when it has.
    const events = ['keyboardWillChangeFrame', 'keyboardDidShow', 'keyboardDidHide'] as const
    const listeners = events.map((event) => Keyboard.addListener(event, makeRoom))
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [enabled, extraKeyboardPadding])

  return <View ref={box} style={[{ flex: 1 }, style, room > 0 && { paddingBottom: room }]} {...props} />
}

import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

/** Does something once the screen is in front: now, or when the user comes back to it from another one. */
export function useWhenInFront() {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const waiting = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isFocused) return
    waiting.current?.()
    waiting.current = undefined
  }, [isFocused])
  return (act: () => void) => {
    if (navigation.isFocused()) act()
    else waiting.current = act
  }
}

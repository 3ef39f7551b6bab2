import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { container } from './service'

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

/** The same for what follows from an answer, given how that tells whether its screen is in front. */
export function onceInFront(isInFront: () => boolean, act: () => void) {
  if (isInFront()) return act()
  const stop = container.addListener('state', () => {
    if (!isInFront()) return
    stop()
    act()
  })
}

import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { EffectTools } from '@/state/request'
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

/** The same for what follows from an answer. Once its screen has been closed, people can only be told. */
export function onceInFront(
  { isInFront, isOpen }: Pick<EffectTools, 'isInFront' | 'isOpen'>,
  act: () => void,
  tell = () => {},
) {
  const next = () => (isInFront() ? act : isOpen() ? undefined : tell)
  const now = next()
  if (now) return now()
  const stop = container.addListener('state', () => {
    const then = next()
    if (!then) return
    stop()
    then()
  })
}

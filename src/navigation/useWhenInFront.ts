import { useRoute } from '@react-navigation/native'
import { front } from '@/state/front'
import type { EffectTools } from '@/state/request'
import { container } from './service'

/**
 * For what follows from an answer: it happens once the screen that has asked is in front, now or when people come back
 * to it. Once that screen has been closed, people can only be told.
 */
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

/** The same for the answers that a screen takes itself. */
export function useWhenInFront() {
  const { key } = useRoute()
  const screen = { isInFront: () => front.current() === key, isOpen: () => front.isOpen(key) }
  return (act: () => void, tell?: () => void) => onceInFront(screen, act, tell)
}

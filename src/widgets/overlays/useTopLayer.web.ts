import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { ViewInstance } from 'react-native'
import { listenBackKey } from '../../platform/backKey'

const layers: (() => void)[] = []

/** A layer goes back with Escape, too. */
export function useTopLayer(layer: RefObject<ViewInstance | null>, isOpen: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack)
  useEffect(() => {
    if (!isOpen) return
    const box = layer.current as unknown as HTMLElement | null
    if (!box?.contains(document.activeElement)) box?.focus({ preventScroll: true })

    const back = () => goBack()
    layers.push(back)
    const listen = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && layers.at(-1) === back) back()
    }
    addEventListener('keyup', listen)
    const stopBackKey = listenBackKey(() => {
      goBack()
      return true
    })
    return () => {
      stopBackKey()
      layers.splice(layers.indexOf(back), 1)
      removeEventListener('keyup', listen)
    }
  }, [isOpen])
}

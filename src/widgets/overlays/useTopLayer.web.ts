import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { listenBackKey } from '../../platform/backKey'

const layers: (() => void)[] = []

/** A layer goes back with Escape, too, and then the focus is where it was before. */
export function useTopLayer(layer: RefObject<ViewInstance | null>, isOpen: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack)
  useLayoutEffect(() => {
    const opener = document.activeElement as HTMLElement | null
    // The screens can be reached again once they are drawn without the layer.
    return () => {
      setTimeout(() => {
        if (document.activeElement === document.body) opener?.focus({ preventScroll: true })
      })
    }
  }, [])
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

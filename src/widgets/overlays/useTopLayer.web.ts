import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { listenBackKey } from '@/platform/backKey'
import { type LayerKind, layers } from './layers'

/** A layer goes back with Escape, too, and then the focus is where it was before. */
export function useTopLayer(
  box: RefObject<ViewInstance | null>,
  kind: LayerKind,
  isOpen: boolean,
  onBack: () => void,
) {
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
    const element = box.current as unknown as HTMLElement | null
    // Nothing happens while a higher layer covers this one.
    if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true })

    const layer = { kind, goBack: () => goBack() }
    const remove = layers.add(layer)
    const listen = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && layers.isTop(layer)) goBack()
    }
    addEventListener('keyup', listen)
    const stopBackKey = listenBackKey(layers.goBack)
    return () => {
      remove()
      stopBackKey()
      removeEventListener('keyup', listen)
    }
  }, [isOpen])
}

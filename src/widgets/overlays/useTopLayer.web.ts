import { type RefObject, useEffectEvent, useLayoutEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { listenBackKey } from '@/platform/backKey'
import { goOnFrom } from '@/platform/focus'
import { type LayerKind, layers } from './layers'

/** Escape works like the back key. When the layer has closed, the focus returns to where it was before. */
export function useTopLayer(
  box: RefObject<ViewInstance | null>,
  kind: LayerKind,
  isOpen: boolean,
  onBack: () => void,
) {
  const goBack = useEffectEvent(onBack)
  useLayoutEffect(() => {
    if (!isOpen) return
    const element = box.current as unknown as HTMLElement
    const opener = document.activeElement as HTMLElement
    if (!element.contains(opener)) element.focus({ preventScroll: true })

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
      // Until the screens are drawn without the layer, they are `inert` and can't take the focus.
      setTimeout(() => {
        // The layer may still be fading out, with the focus in it.
        if (element.contains(document.activeElement)) (document.activeElement as HTMLElement).blur()
        goOnFrom(opener)
      })
    }
  }, [isOpen])
}

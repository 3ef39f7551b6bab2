import { type RefObject, useEffect, useEffectEvent } from 'react'
import { BackHandler, type ViewInstance } from 'react-native'
import { type LayerKind, layers } from './layers'
import { readFrom } from './readFrom'

/** While a layer lies on top, only it hears the back key, and screen readers start in it. */
export function useTopLayer(
  box: RefObject<ViewInstance | null>,
  kind: LayerKind,
  isOpen: boolean,
  onBack: () => void,
) {
  const goBack = useEffectEvent(onBack)
  useEffect(() => {
    if (!isOpen) return
    const layer = { kind, goBack: () => goBack() }
    const remove = layers.add(layer)
    // A new function for each layer: `BackHandler` adds the same function only once.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => layers.goBack())
    const stopReading = readFrom(box, () => layers.isTop(layer))
    return () => {
      remove()
      subscription.remove()
      stopReading()
    }
  }, [isOpen])
}

import { type RefObject, useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo, BackHandler, type ViewInstance } from 'react-native'

/** While a layer lies above the screens, the back key is its own, and screen readers start in it. */
export function useTopLayer(layer: RefObject<ViewInstance | null>, isOpen: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack)
  useEffect(() => {
    if (!isOpen) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack()
      return true
    })
    const arrival = setTimeout(() => {
      if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus')
    }, 300)
    return () => {
      subscription.remove()
      clearTimeout(arrival)
    }
  }, [isOpen])
}

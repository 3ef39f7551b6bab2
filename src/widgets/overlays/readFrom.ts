import type { RefObject } from 'react'
import { AccessibilityInfo, type ViewInstance } from 'react-native'

/**
 * Moves screen readers to what has just opened, once its animation has ended. Returns the function that
 * cancels this.
 */
export function readFrom(box: RefObject<ViewInstance | null>, isInFront = () => true) {
  const arrival = setTimeout(() => {
    if (box.current && isInFront()) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus')
  }, 300)
  return () => clearTimeout(arrival)
}

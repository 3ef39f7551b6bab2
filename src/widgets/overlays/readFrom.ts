import type { RefObject } from 'react'
import { AccessibilityInfo, type ViewInstance } from 'react-native'

/** Screen readers go on in what has just opened, once it has its place. Returns how to call it off. */
export function readFrom(box: RefObject<ViewInstance | null>, isInFront = () => true) {
  const arrival = setTimeout(() => {
    if (box.current && isInFront()) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus')
  }, 300)
  return () => clearTimeout(arrival)
}

import { useRef } from 'react'
import { system } from '@/platform/system'

/** The system no longer asks: the first such answer only tells so, from the next tap on the settings open. */
export function useRefusal() {
  const locationNeverAskAgain = useRef(0)
  return (answer: 'denied' | 'never_ask_again') => {
    if (answer !== 'never_ask_again') return
    if (locationNeverAskAgain.current) system.openSettings().catch(() => undefined)
    locationNeverAskAgain.current = 1
  }
}

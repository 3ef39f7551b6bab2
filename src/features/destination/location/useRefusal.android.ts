import { useRef } from 'react'
import { system } from '@/platform/system'

/** The first "never_ask_again" may come from a dialog just refused; only the next ones open the settings. */
export function useRefusal() {
  const locationNeverAskAgain = useRef(0)
  return (answer: 'denied' | 'never_ask_again') => {
    if (answer !== 'never_ask_again') return
    if (locationNeverAskAgain.current) system.openSettings().catch(() => undefined)
    locationNeverAskAgain.current = 1
  }
}

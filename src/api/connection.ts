import { useSyncExternalStore } from 'react'
import { whenOnline } from '@/platform/page'

let isLost = false
let returns = 0
const listeners = new Set<() => void>()

function goOn() {
  isLost = false
  returns++
  for (const tell of listeners) tell()
}
whenOnline(goOn)

/** Every request says whether it got an answer. */
export const connection = {
  lose() {
    isLost = true
  },
  hold: () => isLost && goOn(),
}

const listen = (tell: () => void) => {
  listeners.add(tell)
  return () => listeners.delete(tell)
}

/** Grows each time the server can be reached again: what could not be loaded meanwhile is worth another try. */
export const useReturns = () => useSyncExternalStore(listen, () => returns)

import { useSyncExternalStore } from 'react'
import { whenReached } from '@/platform/page'
import { AppConfig } from './AppConfig'

let isLost = false
let returns = 0
const listeners = new Set<() => void>()

/** What is asked for says whether it came. */
export const connection = {
  lose() {
    if (!isLost) whenReached(AppConfig.API_HOST, connection.hold)
    isLost = true
  },
  hold() {
    if (!isLost) return
    isLost = false
    returns++
    for (const tell of listeners) tell()
  },
}

const listen = (tell: () => void) => {
  listeners.add(tell)
  return () => listeners.delete(tell)
}

/** Grows each time the server can be reached again: what could not be loaded meanwhile is worth another try. */
export const useReturns = () => useSyncExternalStore(listen, () => returns)

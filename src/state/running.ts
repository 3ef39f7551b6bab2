import { useSyncExternalStore } from 'react'
import type { Action } from 'redux'
import { isErrPanelOpen, isLoadingGlobal } from './globalSelectors'
import type { RootState } from './slices'

interface Run {
  /** The app is covered until the request has ended. */
  coversApp: boolean
  /** The token that the request was last sent with. */
  token?: string
  /** The request was parked for a new token before: if that is refused, too, the request has failed. */
  hasWaited?: boolean
}

/** Requests that have begun and not ended, including those that are parked for a new token. */
export const running = new Map<Action, Run>()
const listeners = new Set<() => void>()
function tell() {
  for (const listener of listeners) listener()
}

export function begin(action: Action, coversApp = false) {
  running.set(action, { coversApp })
  tell()
}
export function end(action: Action) {
  running.delete(action)
  tell()
}
export const isRunning = (type: string) => [...running.keys()].some((action) => action.type === type)

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
const isAppCovered = () => [...running.values()].some((run) => run.coversApp)
export const useIsAppCovered = () => useSyncExternalStore(subscribe, isAppCovered)

const arrivals: (() => void)[] = []

/**
 * Opens the links and tapped push messages that have arrived. While the app is covered, or the error panel offers another
 * try, they wait: the response may close the screen in front, which must still be the one that sent the request.
 */
export function openArrivals(getState: () => RootState, arrived?: () => void) {
  if (arrived) arrivals.push(arrived)
  const isBusy = () => isAppCovered() || isLoadingGlobal(getState()) || isErrPanelOpen(getState())
  while (arrivals.length && !isBusy()) arrivals.shift()!()
}

/** Ends a request that waits and will not be sent any more. */
export function abandon(action: Action & { payload?: { onDone?(): void } }) {
  end(action)
  action.payload?.onDone?.()
}

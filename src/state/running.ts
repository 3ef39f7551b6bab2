import { useSyncExternalStore } from 'react'
import type { Action } from 'redux'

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
 * Opens a link or a tapped push message. While the app is covered, this waits: the response to the running
 * request may close the screen in front, which must still be the one that sent it.
 */
export function openUncovered(open: () => void) {
  arrivals.push(open)
  openArrivals()
}
function openArrivals() {
  while (arrivals.length && !isAppCovered()) arrivals.shift()!()
}

/** Tells the screen that its request has ended, then opens the links that waited for this. */
export function tellEnded({ payload }: Action & { payload?: { onDone?(): void } }) {
  payload?.onDone?.()
  openArrivals()
}

/** Ends a request that waits and will not be sent any more. */
export function abandon(action: Action) {
  end(action)
  tellEnded(action)
}

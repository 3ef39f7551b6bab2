import { useSyncExternalStore } from 'react'
import type { Action } from 'redux'

interface Run {
  /** The app is covered until the request has ended. */
  coversApp: boolean
  /** The token with which it went out last. */
  token?: string
  /** It was parked for a newer token, which is worth only one try. */
  hasWaited?: boolean
}

/** Requests that have begun and not ended. One that is parked for a renewal of the session runs on. */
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
 * Opens a link or a tapped message. While the app is covered it waits: the answer to what is being sent may close the
 * screen in front, and that has to be the one that has sent it.
 */
export function openUncovered(open: () => void) {
  arrivals.push(open)
  openArrivals()
}
function openArrivals() {
  while (arrivals.length && !isAppCovered()) arrivals.shift()!()
}

/** The screen has dealt with the outcome of a request. */
export function finish({ payload }: Action & { payload?: { onDone?(): void } }) {
  payload?.onDone?.()
  openArrivals()
}

/** Ends a request that waits and will not be sent any more. */
export function abandon(action: Action) {
  end(action)
  finish(action)
}

import { useSyncExternalStore } from 'react'
import type { Action } from 'redux'

/**
 * Requests that have begun and not ended, and whether each holds people where they are until then. One that is parked for
 * a renewal of the session runs on.
 */
export const running = new Map<Action, boolean>()
const listeners = new Set<() => void>()

function change(run: () => void) {
  run()
  for (const tell of listeners) tell()
}

export const begin = (action: Action, holds = false) => change(() => running.set(action, holds))
export const end = (action: Action) => change(() => running.delete(action))
export const isRunning = (type: string) => [...running.keys()].some((action) => action.type === type)

const subscribe = (tell: () => void) => {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}
const isHeld = () => [...running.values()].includes(true)
export const useIsHeld = () => useSyncExternalStore(subscribe, isHeld)

/** The token with which a request went out last. */
export const sentWith = new WeakMap<object, string>()

/** Ends a request that waits and will not be sent any more. */
export function abandon(action: Action & { payload?: { onDone?(): void } }) {
  end(action)
  action.payload?.onDone?.()
}

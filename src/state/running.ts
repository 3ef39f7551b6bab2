import { useSyncExternalStore } from 'react'
import type { Action } from 'redux'

interface Running {
  /** The screen in front when it was sent. */
  screen: unknown
  /** Nobody may leave before it has ended. */
  isHeld: boolean
}

/** Requests that have begun and not ended. One that is parked for a renewal of the session runs on. */
export const running = new Map<Action, Running>()
const listeners = new Set<() => void>()

function change(run: () => void) {
  run()
  for (const tell of listeners) tell()
}

export const begin = (action: Action, run: Running) => change(() => running.set(action, run))
export const end = (action: Action) => change(() => running.delete(action))
export const isRunning = (type: string) => [...running.keys()].some((action) => action.type === type)

const subscribe = (tell: () => void) => {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}
const isHeld = () => [...running.values()].some((run) => run.isHeld)
export const useIsHeld = () => useSyncExternalStore(subscribe, isHeld)

/** The token with which a request went out last. */
export const sentWith = new WeakMap<object, string>()

/** Ends a request that waits and will not be sent any more. */
export function abandon(action: Action & { payload?: { onDone?(): void } }) {
  end(action)
  action.payload?.onDone?.()
}

import type { Action } from 'redux'

/**
 * The request of each type that has not ended; one that is parked for a renewal of the session runs on. Of those that
 * run once for each thing there may be several.
 */
export const running = new Map<string, Action>()

/** Requests that have begun and not ended, also while they are parked, with the screen from which they were sent. */
export const begun = new WeakMap<Action, unknown>()

export function ended(action: Action) {
  for (const [key, each] of running) if (each === action) running.delete(key)
  begun.delete(action)
}

/** The token with which a request went out last. */
export const sentWith = new WeakMap<object, string>()

/** Ends a request that waits and will not be sent any more. */
export function abandon(action: Action & { payload?: { onDone?(): void } }) {
  ended(action)
  action.payload?.onDone?.()
}

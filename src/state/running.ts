import type { Action } from 'redux'

/** The request of each type that has not ended; one that is parked for a renewal of the session runs on. */
export const running = new Map<string, Action>()

/** Parked requests, whose `onStart` has run, with the screen from which they were sent. */
export const begun = new WeakMap<Action, unknown>()

/** The token with which a request went out last. */
export const sentWith = new WeakMap<object, string>()

/** Ends a parked request that will not be sent again. */
export function abandon(action: Action & { payload?: { onDone?(): void } }) {
  if (running.get(action.type) === action) running.delete(action.type)
  begun.delete(action)
  action.payload?.onDone?.()
}

import type { Action } from 'redux'

export type Handlers<S> = { [type: string]: (slice: S, action: any) => S }

export function createReducer<S>(initial: S, handlers: Handlers<S>) {
  // Only own entries count: an action typed "constructor" must find nothing.
  return (slice: S = initial, action: Action): S =>
    Object.hasOwn(handlers, action.type) ? handlers[action.type]!(slice, action) : slice
}

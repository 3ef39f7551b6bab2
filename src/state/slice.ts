import type { Action, Reducer } from 'redux'
import type { Unit } from './chain'
import type { PersistConfig } from './persistence'
import type { SliceName } from './slices'

export interface Slice<Key extends SliceName = SliceName> {
  key: Key
  reducer: Reducer<any, any>
  units: Unit[]
  /** What survives a restart. */
  stored: PersistConfig
}

export type Handlers<S> = { [type: string]: (slice: S, action: any) => S }

export function createReducer<S>(initial: S, handlers: Handlers<S>) {
  // Only own entries count: every object inherits a "constructor", which is no handler.
  return (slice: S = initial, action: Action): S =>
    Object.hasOwn(handlers, action.type) ? handlers[action.type]!(slice, action) : slice
}

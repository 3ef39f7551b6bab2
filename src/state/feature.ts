import type { Action } from 'redux'
import type { Unit } from './chain'
import { nothing, type PersistConfig } from './persistence'
import { type Callbacks, type Effect, type RequestRow, requestHandlers, requestUnit } from './request'
import { createReducer, type Handlers, type Slice } from './slice'
import type { SliceName } from './slices'
import { type ActionType, types } from './types'

/** Types of a row, only for the compiler: its action creator, and the effect that `register` takes for it. */
interface Row<Creator, E = never> {
  creator: Creator
  effect: E
}
type Rows = Record<string, Row<unknown, unknown>>

type Set<P> = [P] extends [never] ? () => Action : (payload: P) => Action & { payload: P }
type Ask<P, D> = [P] extends [never]
  ? (payload?: Callbacks<D>) => Action & { payload?: Callbacks<D> }
  : (payload: P & Callbacks<D>) => Action & { payload: P & Callbacks<D> }

type Setter<S> = <P = never>(type: ActionType, set?: (slice: S, payload: P) => Partial<S>) => Row<Set<P>>
/** A request whose creator takes a payload must say with `send` what of it goes to the server. */
type Sent<P> = [P] extends [never] ? unknown : { send: unknown }
type Request<S> = <P = never, D = any>(row: RequestRow<S, P, D> & Sent<P>) => Row<Ask<P, D>, Effect<P, D>>

type Creators<R extends Rows> = { [K in keyof R]: R[K]['creator'] }
type Effects<R extends Rows> = { [K in keyof R]?: R[K]['effect'] }

/** The common form of a request's payload: the fields to send stand under `data`, beside the callbacks. */
export interface With<T> {
  data: T
}
export const sendData = ({ data }: With<object>) => data

interface Declaration<Key, S, R> {
  key: Key
  initial: S
  /** What survives a restart: nothing by default. */
  stored?: PersistConfig
  /** What users have chosen or written. "Try Again" on a broken screen clears all other fields. */
  keptOnStartAnew?: readonly (keyof S)[]
  rows(request: Request<S>, setter: Setter<S>): R
  /** Reducer handlers that no row can express. They replace a row's handler for the same action. */
  handlers?: Handlers<S>
}

/**
 * Declares a slice and its operations as a table. Each row gives an action creator and its reducer handlers,
 * a request also the unit that sends it. What only one operation needs is added beside the table: for the
 * slice in `handlers`, for navigation and further requests in the effects of `register`.
 */
export function feature<Key extends SliceName, S extends object, R extends Rows>({
  key,
  initial,
  stored = nothing,
  keptOnStartAnew = [],
  rows,
  handlers,
}: Declaration<Key, S, R>) {
  const creators: Record<string, (payload?: unknown) => Action> = {}
  const requests: [name: string, RequestRow<S, any, any>][] = []
  const all: Handlers<S> = { [types.CLEAR_DATA]: () => initial }

  const asIs = (row: any) => row
  const declared: Record<string, any> = rows(asIs, (type, set) => asIs({ type, set }))
  for (const [name, row] of Object.entries(declared)) {
    const { type, set } = row
    creators[name] = (...given) => (given.length ? { type, payload: given[0] } : { type })
    if ('endpoint' in row) {
      requests.push([name, row])
      Object.assign(all, requestHandlers(row))
    } else if (set) all[type] = (slice, { payload }) => ({ ...slice, ...set(slice, payload) })
  }
  // START_ANEW clears what came from the server. A slice without requests has nothing of it.
  if (requests.length)
    all[types.START_ANEW] = (slice) => ({
      ...initial,
      ...Object.fromEntries(keptOnStartAnew.map((field) => [field, slice[field]])),
    })

  return {
    creators: creators as Creators<R>,
    /** Makes the slice, with the effects of its requests and further units. */
    register: (effects: Effects<R> = {}, ...units: Unit[]): Slice<Key> => ({
      key,
      stored,
      reducer: createReducer(initial, { ...all, ...handlers }),
      units: [
        ...requests.map(([name, row]) => requestUnit(row, effects[name] as Effect<any, any>)),
        ...units,
      ],
    }),
  }
}

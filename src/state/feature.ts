import type { Action } from 'redux'
import type { Unit } from './chain'
import { nothing, type PersistConfig } from './persistence'
import { type Callbacks, type Effect, type RequestRow, requestHandlers, requestUnit } from './request'
import { createReducer, type Handlers, type Slice } from './slice'
import type { SliceName } from './slices'
import { type ActionType, types } from './types'

/** What the compiler knows of a row: the creators that it gives, and the effect that `register` takes for it. */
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
/** What a screen gives with a request has to say how it is sent. */
type Sent<P> = [P] extends [never] ? unknown : { send: unknown }
type Request<S> = <P = never, D = any>(row: RequestRow<S, P, D> & Sent<P>) => Row<Ask<P, D>, Effect<P, D>>

type Creators<R extends Rows> = { [K in keyof R]: R[K]['creator'] }
type Effects<R extends Rows> = { [K in keyof R]?: R[K]['effect'] }

/** The common form of a request's payload: the fields that are sent stand under `data`, beside the callbacks. */
export interface With<T> {
  data: T
}
export const sendData = ({ data }: With<object>) => data

interface Declaration<Key, S, R> {
  key: Key
  initial: S
  /** Nothing unless it is said. */
  stored?: PersistConfig
  /** What people have chosen or written. All else is dropped when a page has broken on it, and asked for anew. */
  own?: readonly (keyof S)[]
  rows(request: Request<S>, setter: Setter<S>): R
  /** What no row can say; it stands above what the rows say. */
  handlers?: Handlers<S>
}

/**
 * A feature's slice in one table: each row gives the creator of an operation or setter, its handlers and its logic unit.
 * What only one operation needs stands beside its row: in `handlers` for the slice, in the effects of `register` for the rest.
 */
export function feature<Key extends SliceName, S extends object, R extends Rows>({
  key,
  initial,
  stored = nothing,
  own = [],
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
  // A slice without requests holds nothing that the server has told.
  if (requests.length)
    all[types.START_ANEW] = (slice) => ({
      ...initial,
      ...Object.fromEntries(own.map((field) => [field, slice[field]])),
    })

  return {
    creators: creators as Creators<R>,
    /** The slice with the units of its requests, and further ones. */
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

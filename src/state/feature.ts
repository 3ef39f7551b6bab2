import type { Action } from 'redux'
import { doRequest, type Headers } from '../api/doRequest'
import { type Endpoint, endpoints } from '../api/endpoints'
import type { Reply } from '../api/reply'
import type { Tools, Unit } from './chain'
import { createReducer, type Handlers } from './createReducer'
import { buildRequestHeaders, buildRequestHeadersFormData } from './headers'
import { parking } from './pending'
import { begun, running } from './requests'
import type { RootState } from './slices'
import { type ActionType, types } from './types'

export interface Callbacks<D = any> {
  /** Before the request goes out. */
  onStart?(): void
  /** Once it has ended, whatever its outcome. */
  onDone?(): void
  cb?(reply: Reply<D>): void
}

/** One server operation: its request, its status field and what the slice keeps of the answer. */
interface RequestRow<S, P, D> {
  type: ActionType
  endpoint: Endpoint | ((payload: P) => Endpoint)
  /** The fields that are sent: the body of a post, the query of a get. */
  send?(payload: P, root: RootState): object | undefined | Promise<object>
  /** Header sets other than the standard ones. */
  headers?(root: RootState): Headers | undefined
  status?: keyof S
  /** A second field that is "loading" while the request runs and empty afterwards. */
  busy?: keyof S
  keep?(reply: Reply<D>, slice: S, payload: P): Partial<S>
  /** Which answers `cb` is called with; accepted ones unless said otherwise. With "effect" the effect calls it. */
  cb?: 'refused' | 'both' | 'effect'
  /** A second press while the request runs is dropped: it would do the thing twice. */
  once?: boolean
  /** Lets the action pass, drops it, or names the one that takes its place. */
  guard?(payload: P, root: RootState): boolean | Action
  timing?: Pick<Unit, 'latest' | 'debounce' | 'throttle' | 'cancelTypes'>
  /** Outcomes that are not named after the request: `AUTH_SESSION` gives AUTH_SESSION_SUCCESS and so on. */
  outcome?: string
  /** The same for a next page, whose failures are those of the first. */
  failure?: string
  /** Only for the compiler: what the creator takes, and what the server answers. */
  payload?: [P]
  data?: [D]
}
interface SetterRow<S, P> {
  type: ActionType
  set?(slice: S, payload: P): Partial<S>
  payload?: [P]
}
type Row<S> = RequestRow<S, any, any> | SetterRow<S, any>

type PayloadOf<R> = R extends { payload?: [infer P] } ? P : never
type DataOf<R> = R extends { data?: [infer D] } ? D : never
type RequestNames<R> = { [K in keyof R]: R[K] extends { endpoint: any } ? K : never }[keyof R]
type Outcome<R, K> = R extends { as: infer A extends string } ? A : Capitalize<K & string>

type Plain<P> = [P] extends [never] ? () => Action : (payload: P) => Action & { payload: P }
type Request<P, D> = [P] extends [never]
  ? (payload?: Callbacks<D>) => Action & { payload?: Callbacks<D> }
  : (payload: P & Callbacks<D>) => Action & { payload: P & Callbacks<D> }
type Failed = (result: Reply | undefined, originAction: Action, noRetry?: boolean) => Action
type Broken = (exception: Error, originAction: Action, noRetry?: boolean) => Action

type Creators<R> = {
  [K in keyof R]: R[K] extends { endpoint: any }
    ? Request<PayloadOf<R[K]>, DataOf<R[K]>>
    : Plain<PayloadOf<R[K]>>
} & {
  [K in RequestNames<R> as `success${Outcome<R[K], K>}`]: (
    reply: Reply<DataOf<R[K]>>,
    request?: unknown,
  ) => Action
} & { [K in RequestNames<R> as `fail${Outcome<R[K], K>}`]: Failed } & {
  [K in RequestNames<R> as `error${Outcome<R[K], K>}`]: Broken
}

type Asked<P, D> = Action & { payload: ([P] extends [never] ? unknown : P) & Callbacks<D> }

/** What happens around a request beyond the slice: navigation, further requests, an outcome of its own. */
interface Effect<P, D> {
  done?(reply: Reply<D>, action: Asked<P, D>, tools: Tools): void | Promise<void>
  /** Gives the failure to report when it is not the ordinary one. */
  refused?(reply: Reply, action: Asked<P, D>, tools: Tools): Action | undefined
}
type Effects<R> = { [K in RequestNames<R>]?: Effect<PayloadOf<R[K]>, DataOf<R[K]>> }

type RequestMaker<S> = <P = never, D = any>(row: RequestRow<S, P, D>) => RequestRow<S, P, D>
type SetterMaker<S> = <P = never>(
  type: ActionType,
  set?: (slice: S, payload: P) => Partial<S>,
) => SetterRow<S, P>

/** Gives the outcome creators of a row another name: `named('OTP', …)` gives `successOTP`, `failOTP`, `errorOTP`. */
export const named = <const A extends string, R>(as: A, row: R) => ({ ...row, as })

/**
 * A feature's slice in one table: each row gives the creators of an operation or setter, its handlers and its logic unit.
 * What only one operation needs stands beside its row: in `handlers` for the slice, in the effects of `units` for the rest.
 */
export function feature<S extends { message?: unknown }, R extends Record<string, object>>(
  initial: S,
  declare: (request: RequestMaker<S>, setter: SetterMaker<S>) => R,
  handlers: Handlers<S> = {},
) {
  const rows = declare(
    (row) => row,
    (type, set) => ({ type, set }),
  ) as Record<string, Row<S>>
  const creators: Record<string, (...values: any[]) => Action> = {}
  const all: Handlers<S> = { [types.CLEAR_DATA]: () => initial }

  for (const [name, row] of Object.entries(rows)) {
    creators[name] = (...given) => (given.length ? { type: row.type, payload: given[0] } : { type: row.type })
    if (!('endpoint' in row)) {
      const { set } = row
      if (set) all[row.type] = (slice, { payload }) => ({ ...slice, ...set(slice, payload) })
      continue
    }
    const as = outcomeName(name, row)
    const { success, fail, error } = outcomeTypes(row)
    creators[`success${as}`] = (payload, request) => ({ type: success, payload, request }) as Action
    creators[`fail${as}`] = (result, originAction, noRetry) =>
      ({ type: fail, payload: { result, originAction, noRetry } }) as Action
    creators[`error${as}`] = (exception, originAction, noRetry) =>
      ({ type: error, payload: { exception, originAction, noRetry } }) as Action

    const { status, busy, keep } = row
    const put = (value: string, running = '') =>
      ({ ...(status && { [status]: value }), ...(busy && { [busy]: running }) }) as Partial<S>
    all[row.type] = (slice) => ({ ...slice, ...put('loading', 'loading') })
    all[success] = (slice, { payload, request }) => ({
      ...slice,
      ...put(''),
      message: '',
      ...keep?.(payload, slice, request),
    })
    all[fail] ??= (slice, action) => ({ ...slice, ...put('fail'), message: action })
    all[error] ??= (slice, { exception }) => ({ ...slice, ...put('error'), message: exception })
  }

  return {
    creators: creators as unknown as Creators<R>,
    reducer: createReducer(initial, { ...all, ...handlers }),
    /** The logic units of the requests, in the order of the table. */
    units: (effects: Effects<R> = {}): Unit[] =>
      Object.entries(rows).flatMap(([name, row]) =>
        'endpoint' in row
          ? [requestUnit(row, creators, outcomeName(name, row), (effects as any)[name] ?? {})]
          : [],
      ),
  }
}

const outcomeName = (name: string, row: object) =>
  'as' in row ? (row.as as string) : name[0]!.toUpperCase() + name.slice(1)

const outcomeTypes = ({ type, outcome = type, failure = outcome }: RequestRow<any, any, any>) => ({
  success: `${outcome}_SUCCESS`,
  fail: `${failure}_FAIL`,
  error: `${failure}_ERROR`,
})

function requestUnit(
  row: RequestRow<any, any, any>,
  creators: Record<string, (...values: any[]) => Action>,
  as: string,
  effect: Effect<any, any>,
): Unit {
  const { type, endpoint, send, headers = buildRequestHeaders, once, guard, timing, cb = 'accepted' } = row
  const { fail: failure } = outcomeTypes(row)
  return {
    types: type,
    // What was asked for one user must not arrive at the next; rows that concern the installation clear this list.
    cancelTypes: [types.CLEAR_DATA],
    ...timing,
    check(action, { getState }) {
      if (once && running.has(type) && running.get(type) !== action) return
      const passes = guard?.(action.payload ?? {}, getState()) ?? true
      return passes === true ? action : passes || undefined
    },
    async work(action, tools) {
      const payload: Callbacks = action.payload ?? {}
      // A request that is sent again after a renewal of the session began long ago.
      if (!begun.delete(action)) payload.onStart?.()
      running.set(type, action)
      const ask = async () => {
        const sent = await send?.(payload, tools.getState())
        const name = typeof endpoint === 'string' ? endpoint : endpoint(payload)
        const set = sent instanceof FormData ? buildRequestHeadersFormData : headers
        const isQuery = endpoints[name].startsWith('GET ')
        return doRequest(name, {
          headers: set(tools.getState()),
          ...(isQuery ? { query: sent as Record<string, unknown> } : { body: sent }),
        })
      }
      // What can't be prepared for sending, a broken picture for example, ends like a broken connection.
      const outcome = await ask().catch((exception: Error) => ({ kind: 'error', exception }) as const)
      const waits = outcome.kind === 'fail' && parking(failure, outcome.reply.code, action, tools.getState())
      if (waits && tools.isCurrent()) {
        begun.add(action)
        tools.dispatch(creators[`fail${as}`]!(outcome.reply, action))
        return
      }
      if (running.get(type) === action) running.delete(type)
      try {
        if (!tools.isCurrent()) return
        if (outcome.kind === 'done') {
          tools.dispatch(creators[`success${as}`]!(outcome.reply, payload))
          await effect.done?.(outcome.reply, action, tools)
          if (cb === 'accepted' || cb === 'both') payload.cb?.(outcome.reply)
        } else if (outcome.kind === 'fail') {
          tools.dispatch(
            effect.refused?.(outcome.reply, action, tools) ?? creators[`fail${as}`]!(outcome.reply, action),
          )
          if (cb === 'refused' || cb === 'both') payload.cb?.(outcome.reply)
        } else tools.dispatch(creators[`error${as}`]!(outcome.exception, action))
      } finally {
        payload.onDone?.()
      }
    },
  }
}

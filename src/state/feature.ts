import type { Action, Reducer } from 'redux'
import { doRequest, type Headers, type Transfer } from '@/api/doRequest'
import { type Endpoint, endpoints } from '@/api/endpoints'
import type { Accepted, Refusal, Reply } from '@/api/reply'
import { isReplay, type Tools, type Unit } from './chain'
import { createReducer, type Handlers } from './createReducer'
import { buildRequestHeaders, buildRequestHeadersFormData } from './headers'
import { parking } from './pending'
import { nothing, type PersistConfig } from './persistence'
import { begun, front, running } from './requests'
import { RequestStatus, type RootState, type SliceName } from './slices'
import { type ActionType, types } from './types'

/** One slice with all that belongs to it, as `app/slices` lists it. */
export interface Slice {
  key: SliceName
  reducer: Reducer<any, any>
  units: Unit[]
  /** What survives a restart. */
  stored: PersistConfig
}

export interface Callbacks<D = any, R = Reply<D>> extends Transfer {
  /** Before the request goes out. */
  onStart?(): void
  /** Once it has ended, whatever its outcome. */
  onDone?(): void
  cb?(reply: R): void
}

/** Which answers `cb` is called with: accepted ones unless a row says otherwise. With "effect" the effect calls it. */
type Told = 'refused' | 'both' | 'effect'
type ToldReply<C, D> = C extends 'refused' ? Refusal : C extends 'both' | 'effect' ? Reply<D> : Accepted<D>

/** One server operation: its request, its status field and what the slice keeps of the answer. */
interface RequestRow<S, P, D> {
  type: ActionType
  endpoint: Endpoint | ((payload: P) => Endpoint)
  /** The fields that are sent: the body of a post, the query of a get. */
  send?(payload: P & Transfer, root: RootState): object | undefined | Promise<object>
  /** Header sets other than the standard ones. */
  headers?(root: RootState): Headers | undefined
  status?: keyof S
  /** A second field that is "loading" while the request runs and empty afterwards. */
  busy?: keyof S
  keep?(reply: Accepted<D>, slice: S, payload: P): Partial<S>
  cb?: Told
  /** A second press while the request runs is dropped: it would do the thing twice. */
  once?: boolean
  /** Lets the action pass, drops it, or names the one that takes its place. */
  guard?(payload: P, root: RootState): boolean | Action
  timing?: Pick<Unit, 'latest' | 'debounce' | 'throttle' | 'cancelTypes'>
  /** Goes on when somebody signs out: it concerns the installation, not the user. */
  forInstallation?: boolean
  /** Outcomes that are not named after the request: `AUTH_SESSION` gives AUTH_SESSION_SUCCESS and so on. */
  outcome?: string
  /** Only for the compiler: what the creator takes, and what the server answers. */
  payload?: [P]
  data?: [D]
}

/** A list that comes in pages. Beside `getX(question)` it makes `getXMore()`, which fetches the next page of the held list. */
interface PagedRow<S, P, D> extends Omit<RequestRow<S, P, D>, 'keep' | 'once' | 'busy' | 'outcome'> {
  more: ActionType
  statusMore?: keyof S
  /** The next page, as the slice holds it; nothing or 0 when there is none. */
  next(slice: S): unknown
  /** With `isMore` the answer goes on with the held list, else it replaces it. */
  keep(reply: Accepted<D>, slice: S, payload: P, isMore: boolean): Partial<S>
}

interface SetterRow<S, P> {
  type: ActionType
  set?(slice: S, payload: P): Partial<S>
  payload?: [P]
}
type Row<S> = RequestRow<S, any, any> | SetterRow<S, any>

type PayloadOf<R> = R extends { payload?: [infer P] } ? P : never
type DataOf<R> = R extends { data?: [infer D] } ? D : never
type CallbacksOf<R> = Callbacks<DataOf<R>, ToldReply<R extends { cb: infer C } ? C : undefined, DataOf<R>>>
type RequestNames<R> = { [K in keyof R]: R[K] extends { endpoint: any } ? K : never }[keyof R]
type PagedNames<R> = { [K in keyof R]: R[K] extends { more: any } ? K : never }[keyof R]
type Outcome<R, K> = R extends { as: infer A extends string } ? A : Capitalize<K & string>

type Plain<P> = [P] extends [never] ? () => Action : (payload: P) => Action & { payload: P }
type Request<P, C> = [P] extends [never]
  ? (payload?: C) => Action & { payload?: C }
  : (payload: P & C) => Action & { payload: P & C }
type Failed = (result: Refusal | undefined, originAction: Action, noRetry?: boolean) => Action
type Broken = (exception: Error, originAction: Action, noRetry?: boolean) => Action

type Creators<R> = {
  [K in keyof R]: R[K] extends { endpoint: any }
    ? Request<PayloadOf<R[K]>, CallbacksOf<R[K]>>
    : Plain<PayloadOf<R[K]>>
} & { [K in PagedNames<R> as `${K & string}More`]: Request<never, CallbacksOf<R[K]>> } & {
  [K in RequestNames<R> as `success${Outcome<R[K], K>}`]: (
    reply: Accepted<DataOf<R[K]>>,
    request?: unknown,
  ) => Action
} & { [K in RequestNames<R> as `fail${Outcome<R[K], K>}`]: Failed } & {
  [K in RequestNames<R> as `error${Outcome<R[K], K>}`]: Broken
}

type Asked<P, C> = Action & { payload: ([P] extends [never] ? unknown : P) & C }

export interface EffectTools extends Tools {
  /** The screen from which the request was sent is still in front. Only then may its answer open or close one. */
  isInFront(): boolean
}

/** What happens around a request beyond the slice: navigation, further requests, an outcome of its own. */
interface Effect<P, D, C> {
  done?(reply: Accepted<D>, action: Asked<P, C>, tools: EffectTools): void | Promise<void>
  /** Gives the failure to report when it is not the ordinary one. */
  refused?(reply: Refusal, action: Asked<P, C>, tools: EffectTools): Action | undefined
}
type Effects<R> = { [K in RequestNames<R>]?: Effect<PayloadOf<R[K]>, DataOf<R[K]>, CallbacksOf<R[K]>> }

interface RequestMaker<S> {
  <P = never, D = any>(row: RequestRow<S, P, D> & { cb: 'refused' }): RequestRow<S, P, D> & { cb: 'refused' }
  <P = never, D = any>(
    row: RequestRow<S, P, D> & { cb: 'both' | 'effect' },
  ): RequestRow<S, P, D> & { cb: 'both' }
  <P = never, D = any>(row: RequestRow<S, P, D> & { cb?: undefined }): Omit<RequestRow<S, P, D>, 'cb'>
}
interface PagedMaker<S> {
  <P = never, D = any>(row: PagedRow<S, P, D> & { cb: 'both' }): PagedRow<S, P, D> & { cb: 'both' }
  <P = never, D = any>(row: PagedRow<S, P, D> & { cb?: undefined }): Omit<PagedRow<S, P, D>, 'cb'>
}
type SetterMaker<S> = <P = never>(
  type: ActionType,
  set?: (slice: S, payload: P) => Partial<S>,
) => SetterRow<S, P>

/** Gives the outcome creators of a row another name: `named('OTP', …)` gives `successOTP`, `failOTP`, `errorOTP`. */
export const named = <const A extends string, R>(as: A, row: R) => ({ ...row, as })

/** The common form of a request's payload: the fields that are sent stand under `data`, beside the callbacks. */
export interface With<T> {
  data: T
}
export const sendData = ({ data }: With<object>) => data

interface Declaration<S, R> {
  key: SliceName
  initial: S
  /** Nothing unless it is said. */
  stored?: PersistConfig
  rows(request: RequestMaker<S>, setter: SetterMaker<S>, paged: PagedMaker<S>): R
  /** What no row can say; it stands above what the rows say. */
  handlers?: Handlers<S>
}

/**
 * A feature's slice in one table: each row gives the creators of an operation or setter, its handlers and its logic unit.
 * What only one operation needs stands beside its row: in `handlers` for the slice, in the effects of `register` for the rest.
 */
export function feature<S extends { message?: unknown }, R extends Record<string, object>>({
  key,
  initial,
  stored = nothing,
  rows: declare,
  handlers = {},
}: Declaration<S, R>) {
  const same = (row: any) => row
  const declared = declare(same, (type, set) => ({ type, set }), same) as Record<string, Row<S>>
  const rows = Object.fromEntries(
    Object.entries(declared).flatMap(([name, row]) =>
      'more' in row ? pagesOf(name, row as PagedRow<S, any, any>, key) : [[name, row]],
    ),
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
    all[row.type] = (slice) => ({
      ...slice,
      ...put('loading', 'loading'),
      ...('resets' in row && row.resets!),
    })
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
    /** The slice for `app/slices`, with the units of its requests in the order of the table, and further ones. */
    register: (effects: Effects<R> = {}, ...units: Unit[]): Slice => ({
      key,
      stored,
      reducer: createReducer(initial, { ...all, ...handlers }),
      units: [
        ...Object.entries(rows).flatMap(([name, row]) =>
          'endpoint' in row
            ? [requestUnit(row, creators, outcomeName(name, row), (effects as any)[name] ?? {})]
            : [],
        ),
        ...units,
      ],
    }),
  }
}

const outcomeName = (name: string, row: object) =>
  'as' in row ? (row.as as string) : name[0]!.toUpperCase() + name.slice(1)

const outcomeTypes = ({ type, outcome = type }: RequestRow<any, any, any>) => ({
  success: `${outcome}_SUCCESS`,
  fail: `${outcome}_FAIL`,
  error: `${outcome}_ERROR`,
})

const withoutCallbacks = ({
  cb,
  onStart,
  onDone,
  onProgress,
  signal,
  ...question
}: Callbacks & Record<string, unknown>) => question

/**
 * The two requests of a paged list. The next page belongs to the question that the held list answers, whatever has been
 * asked or refused since; one page is asked for at a time, and a new first page ends the wait for an older next one.
 */
function pagesOf<S>(name: string, row: PagedRow<S, any, any>, key: SliceName) {
  const { more, statusMore, next, keep, ...common } = row
  let answered: object | undefined
  const first = {
    ...common,
    resets: statusMore && { [statusMore]: '' },
    send: async (payload: any, root: RootState) => ({ page: 1, ...(await row.send?.(payload, root)) }),
    keep(reply: Accepted, slice: S, payload: Callbacks) {
      const kept = keep(reply, slice, payload, false)
      // An answer of which the slice keeps nothing is a screen's own, and leaves the held list its question.
      if (Object.keys(kept).length) answered = withoutCallbacks(payload as any)
      return kept
    },
  }
  const following = {
    ...common,
    type: more,
    status: statusMore,
    timing: { ...row.timing, cancelTypes: [...(row.timing?.cancelTypes ?? []), row.type] },
    guard(payload: Callbacks, root: RootState) {
      const slice = root[key]
      const page = next(slice)
      const isBusy = [row.status, statusMore].some((field) => field && slice[field] === RequestStatus.LOADING)
      return !!page && !!answered && !isBusy && { type: more, payload: { ...answered, ...payload, page } }
    },
    send: async (payload: any, root: RootState) => ({
      ...(await row.send?.(payload, root)),
      page: payload.page,
    }),
    keep: (reply: Accepted, slice: S, payload: any) => keep(reply, slice, payload, true),
  }
  return [
    [name, first],
    [`${name}More`, following],
  ] as unknown as [string, Row<S>][]
}

function requestUnit(
  row: RequestRow<any, any, any>,
  creators: Record<string, (...values: any[]) => Action>,
  as: string,
  effect: Effect<any, any, any>,
): Unit {
  const { type, endpoint, send, headers = buildRequestHeaders, once, guard, timing, cb } = row
  const { fail: failure } = outcomeTypes(row)
  return {
    types: type,
    ...timing,
    // What was asked for one user must not arrive at the next.
    cancelTypes: [...(row.forInstallation ? [] : [types.CLEAR_DATA]), ...(timing?.cancelTypes ?? [])],
    check(action, { getState }) {
      if (once && running.has(type) && running.get(type) !== action) return
      if (isReplay(action)) return action
      const passes = guard?.(action.payload ?? {}, getState()) ?? true
      return passes === true ? action : passes || undefined
    },
    async work(action, tools) {
      const payload: Callbacks = action.payload ?? {}
      // A request that is sent again after a renewal of the session began long ago.
      const isNew = !begun.has(action)
      const place = isNew ? front.current() : begun.get(action)
      begun.delete(action)
      if (isNew) payload.onStart?.()
      running.set(type, action)
      const ask = async () => {
        const sent = await send?.(payload, tools.getState())
        const name = typeof endpoint === 'string' ? endpoint : endpoint(payload)
        const set = sent instanceof FormData ? buildRequestHeadersFormData : headers
        const isQuery = endpoints[name].startsWith('GET ')
        return doRequest(name, {
          headers: set(tools.getState()),
          onProgress: payload.onProgress,
          signal: payload.signal,
          ...(isQuery ? { query: sent as Record<string, unknown> } : { body: sent }),
        })
      }
      // What can't be prepared for sending, a broken picture for example, ends like a broken connection.
      // What a system says of it is no text for people either.
      const outcome = await ask().catch(() => ({ kind: 'error', exception: new Error('') }) as const)
      const waits = outcome.kind === 'fail' && parking(failure, outcome.reply.code, action, tools.getState())
      if (waits && tools.isCurrent()) {
        begun.set(action, place)
        tools.dispatch(creators[`fail${as}`]!(outcome.reply, action))
        return
      }
      if (running.get(type) === action) running.delete(type)
      const around = { ...tools, isInFront: () => front.current() === place }
      try {
        if (!tools.isCurrent()) return
        if (outcome.kind === 'done') {
          tools.dispatch(creators[`success${as}`]!(outcome.reply, payload))
          await effect.done?.(outcome.reply, action, around)
          if (!cb || cb === 'both') payload.cb?.(outcome.reply)
        } else if (outcome.kind === 'fail') {
          tools.dispatch(
            effect.refused?.(outcome.reply, action, around) ?? creators[`fail${as}`]!(outcome.reply, action),
          )
          if (cb === 'refused' || cb === 'both') payload.cb?.(outcome.reply)
        } else tools.dispatch(creators[`error${as}`]!(outcome.exception, action))
      } finally {
        payload.onDone?.()
      }
    },
  }
}

import type { Action } from 'redux'
import { doRequest, type Headers, type Transfer } from '@/api/doRequest'
import { type Endpoint, endpoints } from '@/api/endpoints'
import { type Accepted, mayHaveArrived, type Refusal, type Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { isReplay, type Tools, type Unit } from './chain'
import { buildRequestHeaders, buildRequestHeadersFormData } from './headers'
import { parking } from './pending'
import { abandon, begin, end, isRunning, openArrivals, running } from './running'
import { selectors } from './selectors'
import type { Handlers } from './slice'
import type { RootState } from './slices'
import { type ActionType, types } from './types'

/** What a screen may give with any request, beside the fields that are sent. */
export interface Callbacks<D = any> extends Transfer {
  /** Before the request goes out. */
  onStart?(): void
  /** Once the request has ended, whatever its outcome. */
  onDone?(): void
  /** Gets the accepted response, or what the operation's row says with its own `cb`. */
  cb?(reply: Reply<D>): void
  /** For a request that the user has not asked for: if it fails, the error panel stays closed. */
  isSilent?: boolean
}

/** Status fields that only selectors read need not stand in the slice's `initial`. */
type StatusField<S> = keyof S | `status${string}`

/** One server operation: its request, its status field and what the slice keeps of the answer. */
export interface RequestRow<S, P, D> {
  type: ActionType
  endpoint: Endpoint | ((payload: P) => Endpoint)
  /** The fields that are sent: the body of a post, the query of a get. Whatever it leaves out is not sent. */
  send?(payload: P & Transfer, root: RootState): object | undefined | Promise<object>
  /** Headers in place of the standard ones. */
  headers?(root: RootState): Headers | undefined
  status?: StatusField<S>
  /** A second field that is "loading" while the request runs and empty afterwards. */
  busy?: StatusField<S>
  /** Fields of the slice that get these values as soon as the request starts. */
  resets?: Partial<S>
  keep?(reply: Accepted<D>, slice: S, payload: P): Partial<S>
  /**
   * Which responses the screen's `cb` gets: by default only accepted ones. With "effect", the operation's
   * effect calls it. The error panel shows refusals, too, except for those in `ownMessage` of `state/error`.
   */
  cb?: 'refused' | 'both' | 'effect'
  /** For what must not be sent twice, such as an order: the app is covered until the request has ended. */
  coversApp?: boolean
  /** For what another try would add twice, such as a review: without a response, users are told to check. */
  addsOne?: boolean
  /** Returns true to send the request, false to drop it, or another action to dispatch instead. */
  guard?(payload: P, root: RootState): boolean | Action
  timing?: Pick<Unit, 'latest' | 'debounce' | 'throttle' | 'cancelTypes'>
  /** Signing out doesn't cancel the request: it concerns the installation, not the user. */
  forInstallation?: boolean
  /** Outcomes that are not named after the request: `AUTH_SESSION` gives AUTH_SESSION_SUCCESS and so on. */
  outcome?: string
}

interface EffectTools extends Tools {
  /** Reports the request as refused, though the server has accepted it. */
  fail(reply: Refusal, report?: Report): void
}

/** How to report a refusal: without "Try Again", without the error panel, or with another action type. */
interface Report {
  noRetry?: boolean
  isSilent?: boolean
  type?: ActionType
}

/** What follows a response outside the slice, such as navigation and further requests. */
export interface Effect<P, D> {
  done?(reply: Accepted<D>, action: Asked<P, D>, tools: EffectTools): void | Promise<void>
  refused?(reply: Refusal, action: Asked<P, D>, tools: EffectTools): Report | undefined
}
type Asked<P, D> = Action & { payload: ([P] extends [never] ? unknown : P) & Callbacks<D> }

type AnyRow = RequestRow<any, any, any>

const outcomesOf = ({ type, outcome = type }: AnyRow) => ({
  success: `${outcome}_SUCCESS`,
  fail: `${outcome}_FAIL` as ActionType,
  error: `${outcome}_ERROR`,
})

/** The reducer handlers for the start of a request and its three outcomes. */
export function requestHandlers(row: AnyRow): Handlers<any> {
  const { status, busy, resets, keep } = row
  const { success, fail, error } = outcomesOf(row)
  const put = (value: string, running = '') => ({
    ...(status && { [status]: value }),
    ...(busy && { [busy]: running }),
  })
  return {
    [row.type]: (slice) => ({ ...slice, ...put('loading', 'loading'), ...resets }),
    [success]: (slice, { payload, request }) => ({
      ...slice,
      ...put(''),
      message: '',
      ...keep?.(payload, slice, request),
    }),
    [fail]: (slice, action) => ({ ...slice, ...put('fail'), message: action }),
    [error]: (slice, { exception }) => ({ ...slice, ...put('error'), message: exception }),
  }
}

/** The unit that sends a request and passes its outcome to the slice, the effect and the screen. */
export function requestUnit(row: AnyRow, effect: Effect<any, any> = {}): Unit {
  const { type, coversApp, guard, timing, cb } = row
  const { success, fail: failure, error } = outcomesOf(row)
  return {
    types: type,
    ...timing,
    // CLEAR_DATA is sent at the sign-out: the response for one user must not reach the next.
    cancelTypes: [...(row.forInstallation ? [] : [types.CLEAR_DATA]), ...(timing?.cancelTypes ?? [])],
    dropped(action) {
      // Screens count the requests that begin and end: this one has not begun yet.
      action.payload?.onStart?.()
      abandon(action)
    },
    check(action, { getState }) {
      // A second press may come before the cover is drawn.
      if (coversApp && isRunning(type) && !running.has(action)) return
      if (isReplay(action)) return action
      const passes = guard?.(action.payload ?? {}, getState()) ?? true
      return passes === true ? action : passes || undefined
    },
    async work(action, { dispatch, ...tools }) {
      const payload: Callbacks = action.payload ?? {}
      const tell = (type: string, fields: object) => dispatch({ type, ...fields } as Action)
      const fail = (result: Refusal, { type = failure, ...report }: Report = {}) =>
        tell(type, { payload: { result, originAction: action, ...report } })

      // A request that was parked for a new token, and is now sent again, has begun already.
      if (!running.has(action)) {
        begin(action, coversApp)
        payload.onStart?.()
      }
      // If the data can't be prepared, for example because a picture is broken, the request ends as an error.
      // The system's message is not for users: without one, the error panel shows its own text.
      const outcome = await ask(row, action, tools.getState).catch(
        () => ({ kind: 'error', exception: new Error('') }) as const,
      )
      const parked = outcome.kind === 'fail' && parking(failure, outcome.reply.code, action, tools.getState())
      if (parked && tools.isCurrent()) return void dispatch(parked)
      end(action)
      const around = { ...tools, dispatch, fail }
      try {
        if (!tools.isCurrent()) return
        if (outcome.kind === 'done') {
          tell(success, { payload: outcome.reply, request: payload })
          await effect.done?.(outcome.reply, action, around)
          if (!cb || cb === 'both') payload.cb?.(outcome.reply)
        } else if (outcome.kind === 'fail') {
          fail(outcome.reply, effect.refused?.(outcome.reply, action, around))
          // If the refusal has signed the user out, this run is cancelled: a toast says so, not the screen.
          if (!tools.isCurrent()) return
          if (cb === 'refused' || cb === 'both') payload.cb?.(outcome.reply)
        } else {
          tell(error, { payload: { exception: outcome.exception, originAction: action } })
        }
      } finally {
        payload.onDone?.()
        openArrivals(tools.getState)
      }
    },
  }
}

async function ask(
  { endpoint, send, headers, addsOne }: AnyRow,
  action: Asked<any, any>,
  getState: () => RootState,
) {
  const payload = action.payload ?? {}
  payload.onPrepared?.(0)
  const sent = await send?.(payload, getState())
  const name = typeof endpoint === 'string' ? endpoint : endpoint(payload)
  const standard = sent instanceof FormData ? buildRequestHeadersFormData : buildRequestHeaders
  const isQuery = endpoints[name].startsWith('GET ')
  const run = running.get(action)
  if (run) run.token = selectors.apiToken(getState())
  const outcome = await doRequest(name, {
    headers: (headers ?? standard)(getState()),
    onProgress: payload.onProgress,
    signal: payload.signal,
    ...(isQuery ? { query: sent as Record<string, unknown> } : { body: sent }),
  })
  const isUnclear =
    outcome.kind === 'error' ||
    (outcome.kind === 'fail' && !outcome.reply.error && mayHaveArrived(outcome.reply))
  if (!addsOne || !isUnclear) return outcome
  return { kind: 'error', exception: new Error(translator.t('may_have_arrived')) } as const
}

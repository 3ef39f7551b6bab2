import type { Action } from 'redux'
import { doRequest, type Headers, type Transfer } from '@/api/doRequest'
import { type Endpoint, endpoints } from '@/api/endpoints'
import type { Accepted, Refusal, Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { isReplay, type Tools, type Unit } from './chain'
import { buildRequestHeaders, buildRequestHeadersFormData } from './headers'
import { parking } from './pending'
import { abandon, begin, end, finish, isRunning, running } from './running'
import { selectors } from './selectors'
import type { Handlers } from './slice'
import type { RootState } from './slices'
import { type ActionType, types } from './types'

/** What a screen may give with any request, beside the fields that are sent. */
export interface Callbacks<D = any> extends Transfer {
  /** Before the request goes out. */
  onStart?(): void
  /** Once it has ended, whatever its outcome. */
  onDone?(): void
  cb?(reply: Reply<D>): void
  /** A screen asks again of its own accord: nobody needs to be told that nothing new has come. */
  isSilent?: boolean
}

/** One server operation: its request, its status field and what the slice keeps of the answer. */
export interface RequestRow<S, P, D> {
  type: ActionType
  endpoint: Endpoint | ((payload: P) => Endpoint)
  /** The fields that are sent: the body of a post, the query of a get. */
  send?(payload: P & Transfer, root: RootState): object | undefined | Promise<object>
  /** Header sets other than the standard ones. */
  headers?(root: RootState): Headers | undefined
  status?: keyof S
  /** A second field that is "loading" while the request runs and empty afterwards. */
  busy?: keyof S
  /** What the slice forgets as soon as the request goes out. */
  resets?: Partial<S>
  keep?(reply: Accepted<D>, slice: S, payload: P): Partial<S>
  /**
   * Which answers `cb` is called with: accepted ones unless this says otherwise. With "effect" the effect calls it. The
   * error panel tells a refusal, too, unless its type stands in `ownMessage` of `state/error`.
   */
  cb?: 'refused' | 'both' | 'effect'
  /** Something is sent that would be done twice: the app is covered from the press until the request has ended. */
  coversApp?: boolean
  /** Another try would add a second one: when no answer comes, people are told to look first. */
  addsOne?: boolean
  /** Lets the action pass, drops it, or names the one that takes its place. */
  guard?(payload: P, root: RootState): boolean | Action
  timing?: Pick<Unit, 'latest' | 'debounce' | 'throttle' | 'cancelTypes'>
  /** Goes on when somebody signs out: it concerns the installation, not the user. */
  forInstallation?: boolean
  /** Outcomes that are not named after the request: `AUTH_SESSION` gives AUTH_SESSION_SUCCESS and so on. */
  outcome?: string
}

interface EffectTools extends Tools {
  /** Reports the request as refused, though the server has accepted it. */
  fail(reply: Refusal, report?: Report): void
}

/** How a refusal is reported when that is not the ordinary way: without another try, to nobody, or by an action of its own. */
interface Report {
  noRetry?: boolean
  isSilent?: boolean
  type?: ActionType
}

/** What happens around a request beyond the slice: navigation and further requests. */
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

/** How the slice follows a request from its start to its end. */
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

/** Sends a request of a slice, and tells that, the effect and the screen how it has ended. */
export function requestUnit(row: AnyRow, effect: Effect<any, any> = {}): Unit {
  const { type, coversApp, guard, timing, cb } = row
  const { success, fail: failure, error } = outcomesOf(row)
  return {
    types: type,
    ...timing,
    // What was asked for one user must not arrive at the next.
    cancelTypes: [...(row.forInstallation ? [] : [types.CLEAR_DATA]), ...(timing?.cancelTypes ?? [])],
    dropped: abandon,
    check(action, { getState }) {
      // The second press may come before the cover.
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

      // One that is sent again after a renewal of the session began long ago.
      if (!running.has(action)) {
        begin(action, coversApp)
        payload.onStart?.()
      }
      // What can't be prepared for sending, a broken picture for example, ends like a broken connection.
      // What a system says of it is no text for people either.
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
          // Who was signed out by it hears of that alone.
          if (!tools.isCurrent()) return
          if (cb === 'refused' || cb === 'both') payload.cb?.(outcome.reply)
        } else {
          tell(error, { payload: { exception: outcome.exception, originAction: action } })
        }
      } finally {
        finish(action)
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
  if (addsOne && outcome.kind === 'error') outcome.exception = new Error(translator.t('may_have_arrived'))
  return outcome
}

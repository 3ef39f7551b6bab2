import type { Action } from 'redux'
import { netCode } from '@/api/netCode'
import { replayed, type Unit } from './chain'
import { nothing } from './persistence'
import { abandon, running } from './running'
import { selectors } from './selectors'
import type { Slice } from './slice'
import { createReducer } from './slice'
import { RequestStatus, type RootState } from './slices'
import { types } from './types'

interface Parked {
  actions: Action[]
  /** The X_FAIL type of each parked request, which its slice gets if the request is given up. */
  failures: string[]
}

declare module './slices' {
  interface Slices {
    pending: Parked
  }
}

export const pending = {
  /** Parks a request until the session has been renewed. */
  addPendingAction: (action: Action, failure = '') => ({ type: types.ACTION_PENDING, action, failure }),
  /** Parks a request until there is a new installation token. */
  addPendingTokenAction: (action: Action, failure = '') => ({
    type: types.ACTION_PENDING_TOKEN,
    action,
    failure,
  }),
  resumeActions: () => ({ type: types.ACTIONS_RESUME }),
}

const { CODE_TOKEN_EXPIRED, CODE_TOKEN_INVALID, CODE_UNAUTHENTICATED } = netCode
const ofSession: (number | undefined)[] = [CODE_TOKEN_EXPIRED, CODE_TOKEN_INVALID, CODE_UNAUTHENTICATED]

const isRenewing = ({ authentication: { statusSession, statusGetToken } }: RootState) =>
  [statusSession, statusGetToken].includes(RequestStatus.LOADING)

/** The request went out with a token that is no longer the present one. */
const isOutdated = (action: Action, root: RootState) =>
  running.get(action)?.token !== selectors.apiToken(root)

/** The action that parks a refused request until there is a new token; undefined if that wouldn't help. */
export function parking(failure: string, code: number | undefined, action: Action, root: RootState) {
  const run = running.get(action)
  if (!run || failure === types.AUTH_SESSION_FAIL || failure === types.AUTH_TOKEN_GET_FAIL) return
  // A newer token is there or on its way. Only the old one was refused: the user may still be signed in.
  if (ofSession.includes(code) && (isOutdated(action, root) || isRenewing(root)))
    return pending.addPendingAction(action, failure)
  if (run.hasWaited) return
  // If the response to a renewal was lost, the server may have replaced the old token already.
  const isLost = code === CODE_TOKEN_INVALID && root.authentication.statusSession === RequestStatus.ERROR
  if (code === CODE_TOKEN_EXPIRED || isLost) return pending.addPendingAction(action, failure)
  const hadNone = run.token === '' && ofSession.includes(code)
  if (hadNone || (code === CODE_TOKEN_INVALID && !selectors.isLogin(root)))
    return pending.addPendingTokenAction(action, failure)
}

const initial: Parked = { actions: [], failures: [] }
const park = (
  { actions, failures }: Parked,
  { action, failure }: ReturnType<typeof pending.addPendingAction>,
) => ({
  actions: [...actions, action],
  failures: [...failures, failure],
})
const abandoned = (slice: Parked, action: { abandoned?: true }) => (action.abandoned ? initial : slice)

const reducer = createReducer(initial, {
  [types.ACTION_PENDING]: park,
  [types.ACTION_PENDING_TOKEN]: park,
  [types.ACTIONS_RESUME]: (slice) => (slice.actions.length ? initial : slice),
  [types.CLEAR_DATA]: abandoned,
  [types.ACTIONS_CLEAR_ERR]: abandoned,
})

const hasFailed = (status: unknown) => status === RequestStatus.FAIL || status === RequestStatus.ERROR

/** Requests the token that parked requests wait for. If there is a new one already, they are sent again. */
const renewal =
  (type: string): Unit['work'] =>
  ({ action }, { dispatch, getState }) => {
    if (isRenewing(getState())) return
    dispatch(isOutdated(action, getState()) ? pending.resumeActions() : replayed({ type }))
  }

const wait: Unit['check'] = (action, { getState }) => {
  // A request that was refused for an old token has not tried the present one: it may wait once more.
  const run = running.get(action.action)
  if (run && !isOutdated(action.action, getState())) run.hasWaited = true
  return action
}

const units: Unit[] = [
  { types: types.ACTION_PENDING, check: wait, work: renewal(types.AUTH_SESSION_REFRESH) },
  {
    types: types.ACTIONS_RESUME,
    debounce: 1000,
    latest: true,
    check: (action, { getState }) => ({ ...action, payload: selectors.getPendingActions(getState()) }),
    work({ payload }, { dispatch }) {
      for (const action of payload) dispatch(replayed(action))
    },
  },
  {
    types: types.ACTION_PENDING_TOKEN,
    check: wait,
    work: renewal(types.AUTH_TOKEN_GET),
  },
  {
    // Parked requests are given up when the user signs out, or closes the error of a failed renewal.
    types: [types.CLEAR_DATA, types.ACTIONS_CLEAR_ERR],
    check(action, { dispatch, getState }) {
      const { actions, failures }: Parked = getState().pending
      const { statusSession, statusGetToken } = getState().authentication
      const isGivenUp = action.type === types.CLEAR_DATA || [statusSession, statusGetToken].some(hasFailed)
      if (!actions.length || !isGivenUp) return action
      actions.forEach((parked, i) => {
        // Giving one up can close the error, which comes here again: then this one has ended already.
        if (!running.has(parked)) return
        if (failures[i])
          dispatch({ type: failures[i], payload: { originAction: parked, isSilent: true } } as Action)
        abandon(parked)
      })
      return { ...action, abandoned: true }
    },
  },
]

export const pendingSlice: Slice<'pending'> = { key: 'pending', reducer, stored: nothing, units }

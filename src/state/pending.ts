import type { Action } from 'redux'
import { netCode } from '../api/netCode'
import type { Unit } from './chain'
import { createReducer } from './createReducer'
import { abandon } from './requests'
import { selectors } from './selectors'
import { RequestStatus, type RootState } from './slices'
import { types } from './types'

interface Parked {
  actions: Action[]
  /** The failure type of each parked request, which its slice has not seen. */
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

/** Guests' requests that have already waited for a new token. */
const waited = new WeakSet<Action>()

/** What parks a refused request, if it waits for a new token instead of failing. */
export function parking(failure: string, code: number | undefined, action: Action, root: RootState) {
  if (failure === types.AUTH_SESSION_FAIL) return
  if (code === netCode.CODE_TOKEN_EXPIRED) return pending.addPendingAction(action, failure)
  // A guest has nothing to sign out of; but a new token is worth only one try.
  const isLost = code === netCode.CODE_TOKEN_INVALID && !selectors.isLogin(root)
  if (isLost && failure !== types.AUTH_TOKEN_GET_FAIL && !waited.has(action))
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

export const pendingReducer = createReducer(initial, {
  [types.ACTION_PENDING]: park,
  [types.ACTION_PENDING_TOKEN]: park,
  [types.ACTIONS_RESUME]: (slice) => (slice.actions.length ? initial : slice),
  [types.CLEAR_DATA]: abandoned,
  [types.ACTIONS_CLEAR_ERR]: abandoned,
})

const hasFailed = (status: unknown) => status === RequestStatus.FAIL || status === RequestStatus.ERROR

/** Asks for the token that parked requests wait for. */
const renewal =
  (type: string, status: 'statusSession' | 'statusGetToken'): Unit['work'] =>
  (_, { dispatch, getState }) => {
    const now = () => getState().authentication[status]
    // After a failure a moment ago it is late, not lost.
    dispatch((hasFailed(now()) ? { type, isRetry: true } : { type }) as Action)
    // An answer to the old token that comes after the renewal: the new one is there already.
    if (!now()) dispatch(pending.resumeActions())
  }

export const pendingUnits: Unit[] = [
  { types: types.ACTION_PENDING, work: renewal(types.AUTH_SESSION_REFRESH, 'statusSession') },
  {
    types: types.ACTIONS_RESUME,
    debounce: 1000,
    latest: true,
    check: (action, { getState }) => ({ ...action, payload: selectors.getPendingActions(getState()) }),
    work({ payload }, { dispatch }) {
      for (const action of payload) dispatch(action)
    },
  },
  {
    types: types.ACTION_PENDING_TOKEN,
    check(action) {
      waited.add(action.action)
      return action
    },
    work: renewal(types.AUTH_TOKEN_GET, 'statusGetToken'),
  },
  {
    // The session is given up, or its failure closed: nobody will send these again, least of all another user.
    types: [types.CLEAR_DATA, types.ACTIONS_CLEAR_ERR],
    check(action, { dispatch, getState }) {
      const { actions, failures }: Parked = getState().pending
      const { statusSession, statusGetToken } = getState().authentication
      const isGivenUp = action.type === types.CLEAR_DATA || [statusSession, statusGetToken].some(hasFailed)
      if (!actions.length || !isGivenUp) return action
      actions.forEach((parked, i) => {
        if (failures[i])
          dispatch({ type: failures[i], payload: { originAction: parked, isSilent: true } } as Action)
        abandon(parked)
      })
      return { ...action, abandoned: true }
    },
  },
]

import type { Action } from 'redux'
import { netCode } from '@/api/netCode'
import { replayed, type Unit } from './chain'
import { nothing } from './persistence'
import { abandon } from './running'
import { selectors } from './selectors'
import type { Slice } from './slice'
import { createReducer } from './slice'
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

/** Requests that have already waited for a new token: it is worth only one try. */
const waited = new WeakSet<Action>()

/** What parks a refused request, if it waits for a new token instead of failing. */
export function parking(failure: string, code: number | undefined, action: Action, root: RootState) {
  if (failure === types.AUTH_SESSION_FAIL || waited.has(action)) return
  if (code === netCode.CODE_TOKEN_EXPIRED) return pending.addPendingAction(action, failure)
  const isLost = code === netCode.CODE_TOKEN_INVALID && !selectors.isLogin(root)
  if (isLost && failure !== types.AUTH_TOKEN_GET_FAIL) return pending.addPendingTokenAction(action, failure)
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

/** Asks for the token that parked requests wait for. */
const renewal =
  (type: string, status: 'statusSession' | 'statusGetToken'): Unit['work'] =>
  (_, { dispatch, getState }) => {
    const now = () => getState().authentication[status]
    // After a failure a moment ago it is late, not lost.
    dispatch(hasFailed(now()) ? replayed({ type }) : { type })
    // An answer to the old token that comes after the renewal: the new one is there already.
    if (!now()) dispatch(pending.resumeActions())
  }

const wait: Unit['check'] = (action) => {
  waited.add(action.action)
  return action
}

const units: Unit[] = [
  { types: types.ACTION_PENDING, check: wait, work: renewal(types.AUTH_SESSION_REFRESH, 'statusSession') },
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

export const pendingSlice: Slice<'pending'> = { key: 'pending', reducer, stored: nothing, units }

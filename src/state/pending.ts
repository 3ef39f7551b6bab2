import type { Action } from 'redux'
import type { Unit } from './chain'
import { createReducer } from './createReducer'
import { abandon } from './requests'
import { selectors } from './selectors'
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

/** Without a token nothing works: asked for too soon, it is late, not lost. */
export const askToken = { type: types.AUTH_TOKEN_GET, isRetry: true }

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

export const pendingUnits: Unit[] = [
  {
    types: types.ACTION_PENDING,
    work(_, { dispatch, getState }) {
      dispatch({ type: types.AUTH_SESSION_REFRESH })
      // An answer to the old token that comes after the renewal: the new one is there already.
      if (!getState().authentication.statusSession) dispatch(pending.resumeActions())
    },
  },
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
    work: (_, { dispatch }) => dispatch(askToken),
  },
  {
    // The session is given up, or its failure closed: nobody will send these again, least of all another user.
    types: [types.CLEAR_DATA, types.ACTIONS_CLEAR_ERR],
    check(action, { dispatch, getState }) {
      const { actions, failures }: Parked = getState().pending
      const isRenewing = selectors.isLoadingAuth(getState())
      if (!actions.length || (isRenewing && action.type === types.ACTIONS_CLEAR_ERR)) return action
      actions.forEach((parked, i) => {
        if (failures[i])
          dispatch({ type: failures[i], payload: { originAction: parked, isSilent: true } } as Action)
        abandon(parked)
      })
      return { ...action, abandoned: true }
    },
  },
]

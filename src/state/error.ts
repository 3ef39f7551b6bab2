import type { Action } from 'redux'
import { netCode } from '@/api/netCode'
import type { Refusal } from '@/api/reply'
import { replayed, type Unit } from './chain'
import { nothing } from './persistence'
import type { Callbacks } from './request'
import { openArrivals } from './running'
import { selectors } from './selectors'
import type { Slice } from './slice'
import { createReducer } from './slice'
import { types } from './types'

interface ErrorEntry {
  /** The request to send again, or null when there is nothing to retry. */
  originAction: Action | null
  errMessage: string
  errCode?: number
}

interface ErrorSlice {
  actions: (Action | null)[]
  messages: string[]
  code: (number | undefined)[]
}

declare module './slices' {
  interface Slices {
    error: ErrorSlice
  }
}

export const error = {
  addErrorAction: (entry: ErrorEntry) => ({ type: types.ACTION_ERR, ...entry }),
  retryActions: () => ({ type: types.ACTIONS_RETRY }),
  clear: () => ({ type: types.ACTIONS_CLEAR_ERR }),
}

const initial: ErrorSlice = { actions: [], messages: [], code: [] }
const reset = () => initial

const reducer = createReducer(initial, {
  [types.ACTION_ERR]: ({ actions, messages, code }, { originAction, errMessage, errCode }: ErrorEntry) => ({
    actions: [...actions, originAction],
    messages: [...messages, errMessage],
    code: [...code, errCode],
  }),
  [types.ACTIONS_RETRY]: reset,
  [types.ACTIONS_CLEAR_ERR]: reset,
  [types.ACTION_ERR_DISMISS]: reset,
  // After a sign-out, "Try Again" must not send the requests of the last user.
  [types.CLEAR_DATA]: reset,
})

/** These failures have a message of their own instead of the error panel. */
const ownMessage = new Set<string>([
  types.AUTH_REGISTER_FAIL,
  types.AUTH_LOGIN_FAIL,
  types.AUTH_OTP_GET_FAIL,
  types.AUTH_CHECK_OTP_FAIL,
  types.AUTH_RESET_PASSWORD_FAIL,
  types.AUTH_CHANGE_PASSWORD_FAIL,
  types.CONFIRM_PASSWORD_BOOKING_FAIL,
  types.MANAGE_BOOKING_AUTH_FAIL,
  types.VERIFY_OTP_EMAIL_FAIL,
  types.SEND_EMAIL_VERIFICATION_EMAIL_FAIL,
  types.CREATE_MERCHANT_FAIL,
  types.GENERATE_MERCHANT_OTP_FAIL,
  types.VERIFY_MERCHANT_OTP_FAIL,
  types.EXPERIENCE_CHECK_OTP_FAIL,
  types.WITHDRAW_BALANCE_IRIS_FAIL,
  types.VALIDATE_PROMO_VOUCHER_FAIL,
  types.CREATE_BOOKING_ERROR,
  types.WITHDRAW_BALANCE_ERROR,
])

const { CODE_TOKEN_EXPIRED, CODE_TOKEN_INVALID, CODE_UNAUTHENTICATED } = netCode
const renewalRefused: (number | undefined)[] = [
  CODE_TOKEN_EXPIRED,
  CODE_TOKEN_INVALID,
  CODE_UNAUTHENTICATED,
  netCode.TOKEN_DATA_NOT_VALID,
  netCode.REFRESH_TOKEN_EXPIRED,
]

/** Codes that sign a member out. Guests see them on the error panel, like any other refusal. */
const signsOut: (number | undefined)[] = [CODE_UNAUTHENTICATED, CODE_TOKEN_INVALID]

/** The form in which all later units and the slices get an X_FAIL action. */
interface Failure extends Action<string> {
  originAction: Action | Record<string, never>
  noRetry: boolean
  errMessage: string
  errCode?: number
  result: Partial<Refusal>
  /** The error panel doesn't show it. */
  isSilent: boolean
}

/** These run before the units of all features, and give X_FAIL actions the form of `Failure`. */
const failUnits: Unit[] = [
  {
    types: /_FAIL\b/,
    check({ type, payload = {} }): Action {
      const { result = {}, originAction = {}, noRetry = false } = payload
      const isSilent = payload.isSilent ?? originAction.payload?.isSilent ?? false
      const errMessage = result.error?.message ?? ''
      return { type, originAction, noRetry, errMessage, errCode: result.code, result, isSilent } as Failure
    },
    work({ type, originAction, noRetry, errMessage, errCode, isSilent }: Failure, { dispatch, getState }) {
      if (type === types.AUTH_SESSION_FAIL && renewalRefused.includes(errCode)) {
        if (selectors.isLogin(getState())) dispatch({ type: types.AUTH_LOGOUT_OFFLINE })
        // Guests need a token, too: the parked requests are sent again with the new one.
        dispatch(replayed({ type: types.AUTH_TOKEN_GET }))
      } else if (signsOut.includes(errCode) && selectors.isLogin(getState()))
        dispatch({ type: types.AUTH_LOGOUT_OFFLINE })
      else if (!isSilent && !ownMessage.has(type))
        dispatch(
          error.addErrorAction({
            originAction: noRetry ? null : (originAction as Action),
            errMessage,
            errCode,
          }),
        )
    },
  },
]

const errorUnits: Unit[] = [
  {
    types: /_ERROR\b/,
    check(action) {
      const message = action.payload?.exception?.message ?? ''
      return { ...action, exception: message, errMessage: message }
    },
    work({ type, payload, errMessage }, { dispatch }) {
      const originAction = payload?.originAction
      const { signal, isSilent }: Callbacks = originAction?.payload ?? {}
      // The error panel doesn't show requests that the user has cancelled.
      if (originAction?.type && !signal?.aborted && !isSilent && !ownMessage.has(type))
        dispatch(error.addErrorAction({ originAction, errMessage, errCode: 0 }))
    },
  },
  {
    types: types.ACTIONS_RETRY,
    latest: true,
    check: (action, { getState }) => ({ ...action, payload: selectors.getErrorActions(getState()) }),
    work({ payload }, { dispatch }) {
      for (const action of payload) if (action?.type) dispatch(replayed({ ...action }))
    },
  },
  { types: types.ACTION_ERR, cancelTypes: [types.ON_SCREEN_NAVIGATE] },
  {
    // The panel has closed. What it sends again has begun by now, and may cover the app.
    types: [types.ACTIONS_RETRY, types.ACTIONS_CLEAR_ERR, types.ACTION_ERR_DISMISS, types.CLEAR_DATA],
    work: (_, { getState }) => openArrivals(getState),
  },
]

export const errorSlice: Slice<'error'> = {
  key: 'error',
  reducer,
  stored: nothing,
  units: [...failUnits, ...errorUnits],
}

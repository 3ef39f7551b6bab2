import type { Action } from 'redux'
import { isLive } from '../../api/AppConfig'
import { doRequest } from '../../api/doRequest'
import { type Accepted, firstError, type Refusal, type Reply } from '../../api/reply'
import { name, type RouteName } from '../../navigation/name'
import { reset, service } from '../../navigation/service'
import { google } from '../../platform/google'
import { push } from '../../platform/push'
import { secureStore } from '../../platform/secureStore'
import type { Tools } from '../../state/chain'
import { error } from '../../state/error'
import type { Callbacks } from '../../state/feature'
import { buildRequestHeaders } from '../../state/headers'
import { main } from '../../state/main'
import { pending } from '../../state/pending'
import { search } from '../../state/search'
import { selectors } from '../../state/selectors'
import { types } from '../../state/types'
import { suit } from '../destination/actions'
import { profile } from '../profile/user/actions'
import { authentication, type CodeCheck, type CodeRequest, registerSession } from './actions'
import { type From, goesOnByCallback } from './otpFlow'
import type { CodeReply, SessionToken } from './records'

/** The storage may refuse; the session then lasts until the app is closed. */
const keep = (key: string, value: object) => secureStore.set(key, JSON.stringify(value)).catch(() => {})

async function keepSession({ data }: Reply<{ token?: SessionToken }>) {
  const { token_code, refresh_token } = data?.token ?? {}
  if (token_code) await keep('user_session', { token_code, refresh_token })
}

/** The forms that offer a sign-in; who has left them meanwhile stays where they are. */
const forms: (string | undefined)[] = [name.LOGIN, name.REGISTER_STEP_1]

/** What a successful sign-in sets up, with a password or another identity. */
async function signedIn(
  { data }: Reply<{ phone_number?: string }>,
  { payload }: { payload: { from: string } },
  { dispatch }: Tools,
) {
  const phone = data?.phone_number
  dispatch(authentication.set({ status: '', isLogin: true }))
  dispatch(authentication.tags(phone))
  dispatch(profile.getProfile())
  push.addTag('phoneNumber', phone ?? '')
  if (payload.from === 'register') service.push(name.REGISTER_SUCCESS, { from: 'register' })
  else if (forms.includes(service.getCurrentRoute())) service.pop()
  await keep('tags', { tags: phone })
}

/** The screen that takes the code, by road. */
const codeStep: Record<From, RouteName> = {
  register: name.REGISTER_STEP_3,
  resetPassword: name.FORGOT_PASSWORD_STEP_2,
  resetPassword_profile: name.FORGOT_PASSWORD_STEP_2,
  deeplink: name.FORGOT_PASSWORD_STEP_2,
  changeNumber: name.UPDATE_PHONE_STEP_I,
  changeNumber_2: name.UPDATE_PHONE_STEP_III,
  no_number_yet: name.UPDATE_PHONE_STEP_I,
  create_booking: name.OTP_CONFIRM_BOOKING,
}

/** Opens the code step, unless it is the one that asked again. Tells whether it did. */
function openCodeStep(
  { from, isResend, phone_number, dataLogin, password, callback }: CodeRequest,
  data?: CodeReply,
) {
  if (isResend || from.startsWith('resend_')) return false
  const luggage = Object.entries({ dataLogin, password, callback }).filter(([, value]) => value)
  // Who came by a link has typed no number: the server knows the account's.
  const number = (from === 'deeplink' && data?.phone_number) || phone_number
  service.push(codeStep[from as From], { phone_number: number, from, ...Object.fromEntries(luggage) })
  return true
}

const showOnPanel =
  ({ dispatch }: Tools) =>
  (reply: Reply) =>
    dispatch(
      error.addErrorAction({
        originAction: null,
        errMessage: reply.error?.message ?? '',
        errCode: reply.code,
      }),
    )

/** Where a correct code leads. */
function codeAccepted(
  reply: Reply,
  { from, data, dataLogin, password, cb }: CodeCheck & Callbacks,
  tools: Tools,
) {
  const { dispatch } = tools
  switch (from) {
    case 'register':
      push.addTag('phoneNumber', data.phone_number)
      // The code is used up: what refuses the sign-in now can only be read on the panel.
      return dispatch(authentication.login({ ...dataLogin!, from: 'register', cb: showOnPanel(tools) }))
    case 'resetPassword':
    case 'resetPassword_profile':
      return service.push(name.FORGOT_PASSWORD_STEP_3, { from })
    case 'deeplink':
      return dispatch(
        authentication.resetPassword({ ...password!, from: 'deeplink_last_step', cb: showOnPanel(tools) }),
      )
    case 'changeNumber':
      return service.push(name.UPDATE_PHONE_STEP_II, {
        from: 'changeNumber_2',
        phone_number: data.phone_number,
      })
    case 'changeNumber_2':
      dispatch(profile.getProfile())
      push.addTag('phoneNumber', data.phone_number)
      return service.navigate(name.FORGOT_PASSWORD_SUCCESS, { from: 'changeNumber' })
    case 'no_number_yet':
      dispatch(profile.getProfile())
      return cb?.(reply)
    default:
      return cb?.(reply)
  }
}

const askLogout = ({ getState }: Tools) => doRequest('Logout', { headers: buildRequestHeaders(getState()) })

/** Ends the sign-in on this device; the installation keeps its session. */
function signOutHere(_: Action, { dispatch, getState }: Tools) {
  // Read before everything is cleared: the server shall still know where the guest is.
  const location = selectors.userLocation(getState())
  dispatch(authentication.successLogout())
  dispatch(authentication.clearAuthGoogle())
  dispatch(main.clearData())
  dispatch(search.clear())
  const toTabs = () => service.dispatch(reset())
  if (location?.latitude && location.longitude)
    dispatch(suit.setLocation({ data: { lat: location.latitude, lng: location.longitude }, cb: toTabs }))
  else toTabs()
  push.removeTags(['phoneNumber', 'build', 'version'])
  for (const key of ['tags', 'user_id']) secureStore.remove(key).catch(() => {})
}

export const authenticationSlice = registerSession(
  {
    getToken: {
      async done(reply, _, { dispatch, getState }) {
        // The server still knows a user here, while the app starts without one.
        if (reply.data?.token?.token_profile?.user_id) dispatch(authentication.logoutCache(reply))
        if (selectors.getPendingActions(getState()).length) dispatch(pending.resumeActions())
        await keepSession(reply)
      },
    },
    refreshSession: {
      async done(reply, _, { dispatch }) {
        dispatch(pending.resumeActions())
        await keepSession(reply)
      },
    },
    login: { done: signedIn },
    loginSocial: { done: signedIn },
    register: {
      done(reply, action, { dispatch }) {
        const { username, password, cb } = action.payload
        if (reply.data?.user.status === 'Inactive')
          return service.navigate(name.REGISTER_STEP_2, {
            dataLogin: { username, password },
            from: 'register',
          })
        // Accepted, and yet nobody who could go on.
        dispatch(authentication.failRegister(reply as Refusal, action))
        cb?.(reply as Refusal)
      },
    },
    getOTP: {
      done(reply, { payload }) {
        const isOpened = openCodeStep(payload, reply.data)
        if (!isOpened || !goesOnByCallback(payload.from)) payload.cb?.(reply)
      },
      refused(reply, action) {
        const { payload } = action
        const first = firstError(reply)
        // A code that was sent before is still valid.
        if (first === 'action' && payload.from !== 'deeplink') {
          openCodeStep(payload)
          return authentication.successOTP(reply as Accepted<CodeReply>, payload)
        }
        if (payload.from === 'deeplink') payload.cb?.(reply)
        if (['changeNumber', 'deeplink'].includes(payload.from) || first === 'phone_number')
          return authentication.failOTPII(reply, action)
        payload.cb?.(reply)
      },
    },
    checkOTP: {
      done: (reply, { payload }, tools) => void codeAccepted(reply, payload, tools),
      refused: (reply, { payload }) => void payload.cb?.(reply),
    },
    resetPassword: {
      done(reply, { payload }, { dispatch }) {
        const { from, new_password, confirm_password } = payload
        const password = { new_password, confirm_password }
        if (from === 'deeplink')
          dispatch(
            authentication.getOTP({
              password,
              phone_number: reply.data?.phone_number ?? '',
              is_live: isLive(),
              from,
            }),
          )
        else if (from === 'deeplink_last_step')
          service.dispatch(reset([name.FORGOT_PASSWORD_SUCCESS, { from: 'deeplink' }]))
        else service.push(name.FORGOT_PASSWORD_SUCCESS, { from })
      },
    },
    changePassword: {
      done: () => service.navigate(name.FORGOT_PASSWORD_SUCCESS, { from: 'changePassword' }),
    },
  },
  {
    types: types.AUTH_LOGOUT_CACHE,
    latest: true,
    async work(_, tools) {
      const { kind } = await askLogout(tools)
      tools.dispatch(kind === 'done' ? authentication.successLogout() : authentication.logoutOffline())
    },
  },
  {
    types: types.AUTH_LOGOUT,
    latest: true,
    async work(_, tools) {
      await google.signOut()
      await askLogout(tools)
      tools.dispatch(authentication.logoutOffline())
    },
  },
  { types: types.AUTH_LOGOUT_OFFLINE, work: signOutHere },
)

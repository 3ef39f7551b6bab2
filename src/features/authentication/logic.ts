import type { Action } from 'redux'
import { isLive } from '@/api/AppConfig'
import { doRequest } from '@/api/doRequest'
import { type Accepted, firstError, type Refusal, type Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { name, type RouteParams } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { google } from '@/platform/google'
import { push } from '@/platform/push'
import { replayed, type Tools } from '@/state/chain'
import { error } from '@/state/error'
import { buildRequestHeaders } from '@/state/headers'
import { main } from '@/state/main'
import { pending } from '@/state/pending'
import type { Callbacks } from '@/state/request'
import { search } from '@/state/search'
import { selectors } from '@/state/selectors'
import { types } from '@/state/types'
import { Toast } from '@/widgets/overlays/Toast'
import { authentication, type CodeCheck, type CodeRequest, registerSession } from './actions'
import { type From, flowOf, goesOnByCallback } from './otpFlow'
import type { CheckReply, CodeReply, SessionToken } from './records'
import { forget, keep } from './storedSession'

/** Handled by the profile feature, which imports this one: its own creator can't be imported here. */
const getProfile = () => ({ type: types.GET_PROFILE })

async function keepSession({ data }: Reply<{ token?: SessionToken }>) {
  const { token_code, refresh_token = '' } = data?.token ?? {}
  if (token_code) await keep('user_session', { token_code, refresh_token })
}

/** What follows a successful sign-in, be it with a password, Google or Apple. */
async function signedIn(
  { data }: Reply<{ phone_number?: string }>,
  { payload }: { payload: { from: string } },
  { dispatch }: Tools,
) {
  const phone = data?.phone_number
  dispatch(authentication.set({ status: '', isLogin: true }))
  dispatch(authentication.tags(phone))
  dispatch(getProfile())
  push.addTag('phoneNumber', phone ?? '')
  if (payload.from === 'register') showSuccess('register')
  else service.pop()
  await keep('tags', { tags: phone })
}

/** The server has signed nobody in. Without stored `tags`, the next start of the app keeps the session. */
function signInRefused(_: Refusal, __: Action, { getState }: Tools): undefined {
  if (!selectors.isLogin(getState())) forget('tags')
}

/** Opens the success screen and closes the steps before it, so that "back" doesn't lead into them. */
function showSuccess(from: RouteParams[typeof name.FORGOT_PASSWORD_SUCCESS]['from']) {
  service.push(from === 'register' ? name.REGISTER_SUCCESS : name.FORGOT_PASSWORD_SUCCESS, { from })
  service.close(
    ...[name.REGISTER_STEP_1, name.REGISTER_STEP_2, name.REGISTER_STEP_3],
    ...[name.FORGOT_PASSWORD_STEP_1, name.FORGOT_PASSWORD_STEP_2, name.FORGOT_PASSWORD_STEP_3],
    ...[name.UPDATE_PHONE_STEP_I, name.UPDATE_PHONE_STEP_II, name.UPDATE_PHONE_STEP_III],
    name.PROFILE_SECURITY,
  )
}

/** Opens the screen where the code is typed. */
function openCodeStep({ from, phone_number, dataLogin, password, callback }: CodeRequest, data?: CodeReply) {
  const flowData = Object.entries({ dataLogin, password, callback }).filter(([, value]) => value)
  // After a link to reset the password nobody has typed a number: the server sends the account's.
  const number = (from === 'deeplink' && data?.phone_number) || phone_number
  service.push(flowOf(from).step, {
    phone_number: number,
    from: from as From,
    ...Object.fromEntries(flowData),
  })
}

const isRepeated = ({ from, isResend }: CodeRequest) => isResend || from.startsWith('resend_')

type Accept = (check: CodeCheck & Callbacks, tools: Tools, reply: Accepted<CheckReply>) => void

/** What follows a correct code. If the next request is refused, the error panel says why. */
const next: Record<ReturnType<typeof flowOf>['next'], Accept> = {
  signIn({ data, dataLogin, onStart, onDone }, { dispatch }) {
    push.addTag('phoneNumber', data.phone_number)
    const cb = showOnPanel(dispatch)
    dispatch(authentication.login({ ...dataLogin!, from: 'register', onStart, onDone, cb }))
  },
  askPassword: ({ from }) => service.push(name.FORGOT_PASSWORD_STEP_3, { from: from as 'resetPassword' }),
  savePassword({ password, onStart, onDone }, { dispatch }) {
    const cb = showOnPanel(dispatch)
    dispatch(authentication.resetPassword({ ...password!, from: 'deeplink_last_step', onStart, onDone, cb }))
  },
  askNumber: ({ data: { phone_number } }) =>
    service.push(name.UPDATE_PHONE_STEP_II, { from: 'changeNumber_2', phone_number }),
  changeNumber({ data }, { dispatch }) {
    dispatch(getProfile())
    push.addTag('phoneNumber', data.phone_number)
    showSuccess('changeNumber')
  },
  addNumber({ cb }, { dispatch }, reply) {
    dispatch(getProfile())
    cb?.(reply)
  },
  callback: ({ cb }, _, reply) => cb?.(reply),
}

const showOnPanel =
  (dispatch: Tools['dispatch']) =>
  ({ error: refused, code }: Refusal) =>
    dispatch(error.addErrorAction({ originAction: null, errMessage: refused?.message ?? '', errCode: code }))

const askLogout = ({ getState }: Tools) => doRequest('Logout', { headers: buildRequestHeaders(getState()) })

/** Signs the user out on this device; the installation keeps its session. */
function signOutHere({ dispatch, getState }: Tools) {
  // Read first: `clearData` removes it.
  const { latitude: lat, longitude: lng } = selectors.userLocation(getState()) ?? {}
  dispatch(authentication.successLogout())
  dispatch(authentication.clearAuthGoogle())
  dispatch(main.clearData())
  dispatch(search.clear())
  // The server needs the position of the guest, too, to find what is near. A failure shows no error.
  if (lat && lng) dispatch(replayed(main.setLocation({ data: { lat, lng }, isSilent: true })))
  service.dispatch(reset())
  push.removeTags(['phoneNumber', 'build', 'version'])
  forget('tags', 'user_id')
}

export const authenticationSlice = registerSession(
  {
    getToken: {
      async done(reply, _, { dispatch, getState }) {
        // The server still has a user signed in on this installation, but the app has none.
        if (reply.data?.token?.token_profile?.user_id && !selectors.isLogin(getState()))
          dispatch(authentication.logoutCache(reply))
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
    login: { done: signedIn, refused: signInRefused },
    loginSocial: { done: signedIn, refused: signInRefused },
    register: {
      done(reply, { payload: { username, password } }) {
        // Only an account that is not active yet has to verify its phone number.
        if (reply.data?.user.status === 'Inactive')
          service.push(name.REGISTER_STEP_2, { dataLogin: { username, password }, from: 'register' })
      },
    },
    getOTP: {
      done(reply, { payload }) {
        const isNew = !isRepeated(payload)
        if (isNew) openCodeStep(payload, reply.data)
        if (!isNew || !goesOnByCallback(payload.from)) payload.cb?.(reply)
      },
      refused(reply, { payload }) {
        const first = firstError(reply)
        // The server sends no other code while the last one is valid: that one can be typed.
        if (first === 'action' && payload.from !== 'deeplink') {
          if (!isRepeated(payload)) openCodeStep(payload)
          return { type: types.AUTH_OTP_GET_SUCCESS }
        }
        if (payload.from === 'deeplink') payload.cb?.(reply)
        if (['changeNumber', 'deeplink'].includes(payload.from) || first === 'phone_number')
          // Puts the message on the error panel, not on the screen that asked for the code.
          return { type: types.AUTH_OTP_GET_II_FAIL, noRetry: true }
        payload.cb?.(reply)
      },
    },
    checkOTP: {
      done: (reply, { payload }, tools) => next[flowOf(payload.from).next](payload, tools, reply),
      refused: (reply, { payload }) => void payload.cb?.(reply),
    },
    resetPassword: {
      done(reply, { payload }, { dispatch }) {
        const { from, new_password, confirm_password, onStart, onDone } = payload
        if (from === 'deeplink_last_step')
          service.dispatch(reset([name.FORGOT_PASSWORD_SUCCESS, { from: 'deeplink' }]))
        else if (from !== 'deeplink') showSuccess(from)
        else
          dispatch(
            authentication.getOTP({
              password: { new_password, confirm_password },
              phone_number: reply.data?.phone_number ?? '',
              is_live: isLive(),
              from,
              onStart,
              onDone,
            }),
          )
      },
    },
    changePassword: { done: () => showSuccess('changePassword') },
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
      const { dispatch } = tools
      google.signOut().catch(() => {})
      const { kind } = await askLogout(tools)
      if (kind === 'done') return signOutHere(tools)
      // The server still has the user signed in to this session, so whoever comes next needs a new one.
      await forget('user_session')
      dispatch(authentication.setToken({ token_code: '', refresh_token: '' }))
      signOutHere(tools)
      dispatch(replayed(authentication.getToken()))
    },
  },
  {
    types: types.AUTH_LOGOUT_OFFLINE,
    check(action, { getState }) {
      // The user did not ask for this sign-out, so a toast explains it.
      if (selectors.isLogin(getState()))
        Toast.show({
          type: 'default',
          props: { type: 'warning', text: translator.t('session_has_ended') },
        })
      return action
    },
    work: (_, tools) => signOutHere(tools),
  },
)

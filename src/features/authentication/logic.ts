import type { Action } from 'redux'
import { isLive } from '@/api/AppConfig'
import { doRequest } from '@/api/doRequest'
import { type Accepted, firstError, hasError, type Refusal, type Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { name, type RouteParams } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { onceInFront } from '@/navigation/useWhenInFront'
import { google } from '@/platform/google'
import { push } from '@/platform/push'
import { replayed, type Tools } from '@/state/chain'
import { error } from '@/state/error'
import { buildRequestHeaders } from '@/state/headers'
import { main } from '@/state/main'
import { pending } from '@/state/pending'
import type { Callbacks, EffectTools } from '@/state/request'
import { search } from '@/state/search'
import { selectors } from '@/state/selectors'
import { types } from '@/state/types'
import { Toast } from '@/widgets/overlays/Toast'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { authentication, type CodeCheck, type CodeRequest, registerSession } from './actions'
import { type From, goesOnByCallback, roadOf } from './otpFlow'
import type { CheckReply, CodeReply, SessionToken } from './records'
import { farewell, forget, keep } from './storedSession'

/** The feature above that holds the profile hears this by its type. */
const getProfile = () => ({ type: types.GET_PROFILE })

async function keepSession({ data }: Reply<{ token?: SessionToken }>) {
  const { token_code, refresh_token = '' } = data?.token ?? {}
  if (token_code) await keep('user_session', { token_code, refresh_token })
}

/** Who is signed in has no use for them. */
const signInForms = [name.LOGIN, name.REGISTER_STEP_1, name.REGISTER_STEP_2, name.REGISTER_STEP_3]

/** What a successful sign-in sets up, with a password or another identity. */
async function signedIn(
  { data }: Reply<{ phone_number?: string }>,
  { payload }: { payload: { from: string } },
  { dispatch, isInFront }: EffectTools,
) {
  const phone = data?.phone_number
  dispatch(authentication.set({ status: '', isLogin: true }))
  dispatch(authentication.tags(phone))
  dispatch(getProfile())
  push.addTag('phoneNumber', phone ?? '')
  if (payload.from === 'register' && isInFront()) service.push(name.REGISTER_SUCCESS, { from: 'register' })
  service.close(...signInForms)
  await keep('tags', { tags: phone })
}

/** The server knows nobody here, unless somebody was signed in before. */
function signInRefused(reply: Refusal, _: Action, { getState }: Tools) {
  if (!selectors.isLogin(getState())) forget('tags')
  // The screen offers to write to support: another try could only fail again.
  return hasError(reply, 'request_delete') ? { isSilent: true } : undefined
}

type Ending = RouteParams[typeof name.FORGOT_PASSWORD_SUCCESS]['from']

/** Shows how a road has ended, in place of its steps: nobody comes back into one that is used up. */
function show(from: Ending) {
  service.push(name.FORGOT_PASSWORD_SUCCESS, { from })
  service.close(
    ...[name.FORGOT_PASSWORD_STEP_1, name.FORGOT_PASSWORD_STEP_2, name.FORGOT_PASSWORD_STEP_3],
    ...[name.UPDATE_PHONE_STEP_I, name.UPDATE_PHONE_STEP_II, name.UPDATE_PHONE_STEP_III],
    name.PROFILE_SECURITY,
  )
}

/** Who has gone back meanwhile must know, too, that the old password or number is none any more. */
const endRoad = (screen: EffectTools, from: Ending, end = () => show(from)) =>
  onceInFront(screen, end, () =>
    tellSuccess(
      translator.tCA(from === 'changeNumber' ? 'success_change_phone_number' : 'reset_password_success'),
    ),
  )

/** Opens the step that takes the code. */
function openCodeStep({ from, phone_number, dataLogin, password, callback }: CodeRequest, data?: CodeReply) {
  const luggage = Object.entries({ dataLogin, password, callback }).filter(([, value]) => value)
  // Who came by a link has typed no number: the server knows the account's.
  const number = (from === 'deeplink' && data?.phone_number) || phone_number
  service.push(roadOf(from).step, {
    phone_number: number,
    from: from as From,
    ...Object.fromEntries(luggage),
  })
}

const isRepeated = ({ from, isResend }: CodeRequest) => isResend || from.startsWith('resend_')

/** A request that follows another at once belongs to the same press: nobody gets in between. */
const following = ({ dispatch }: Tools, action: Action) => dispatch(replayed(action))

type Accept = (check: CodeCheck & Callbacks, tools: EffectTools, reply: Accepted<CheckReply>) => void

/** What follows a correct code. The code is used up: what refuses a request now can only be read on the panel. */
const next: Record<ReturnType<typeof roadOf>['next'], Accept> = {
  signIn({ data, dataLogin, onStart, onDone }, tools) {
    push.addTag('phoneNumber', data.phone_number)
    const from = tools.isInFront() ? 'register' : 'login'
    following(tools, authentication.login({ ...dataLogin!, from, onStart, onDone, cb: showOnPanel(tools) }))
  },
  askPassword({ from }, { isInFront }) {
    if (isInFront()) service.push(name.FORGOT_PASSWORD_STEP_3, { from: from as 'resetPassword' })
  },
  savePassword({ password, onStart, onDone }, tools) {
    if (!tools.isInFront()) return
    const from = 'deeplink_last_step'
    following(
      tools,
      authentication.resetPassword({ ...password!, from, onStart, onDone, cb: showOnPanel(tools) }),
    )
  },
  askNumber({ data: { phone_number } }, { isInFront }) {
    if (isInFront()) service.push(name.UPDATE_PHONE_STEP_II, { from: 'changeNumber_2', phone_number })
  },
  changeNumber({ data }, tools) {
    tools.dispatch(getProfile())
    push.addTag('phoneNumber', data.phone_number)
    endRoad(tools, 'changeNumber')
  },
  addNumber({ cb }, { dispatch }, reply) {
    dispatch(getProfile())
    cb?.(reply)
  },
  callback: ({ cb }, _, reply) => cb?.(reply),
}

const showOnPanel =
  ({ dispatch }: Tools) =>
  ({ error: refused, code }: Refusal) =>
    dispatch(error.addErrorAction({ originAction: null, errMessage: refused?.message ?? '', errCode: code }))

const askLogout = ({ getState }: Tools, signal?: AbortSignal) =>
  doRequest('Logout', { headers: buildRequestHeaders(getState()), signal })

/** Ends the sign-in on this device; the installation keeps its session. */
function signOutHere({ dispatch, getState }: Tools) {
  // Read before everything is cleared.
  const location = selectors.userLocation(getState())
  dispatch(authentication.successLogout())
  dispatch(authentication.clearAuthGoogle())
  dispatch(main.clearData())
  dispatch(search.clear())
  // Whatever becomes of further requests, nobody stays on a page of the user before.
  service.dispatch(reset())
  // The server shall still know where the guest is.
  if (location?.latitude && location.longitude)
    dispatch(main.setLocation({ data: { lat: location.latitude, lng: location.longitude } }))
  push.removeTags(['phoneNumber', 'build', 'version'])
}

/** Until the server knows of it, the traces of the user stay: a restart meanwhile begins with another session. */
async function tellServer(answer: ReturnType<typeof askLogout>, { dispatch }: Tools) {
  const { kind } = await answer
  if (kind !== 'done') {
    // The server still knows the user by it.
    dispatch(authentication.setToken({ token_code: '', refresh_token: '' }))
    await forget('user_session')
    dispatch(replayed(authentication.getToken()))
  }
  await forget('tags', 'user_id')
}

export const authenticationSlice = registerSession(
  {
    getToken: {
      async done(reply, _, { dispatch, getState }) {
        // The server still knows a user here, while the app starts without one.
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
      done(reply, { payload: { username, password } }, { isInFront }) {
        // Any other account needs no code.
        if (reply.data?.user.status === 'Inactive' && isInFront())
          service.push(name.REGISTER_STEP_2, { dataLogin: { username, password }, from: 'register' })
      },
    },
    getOTP: {
      done(reply, { payload }, { isInFront }) {
        const isNew = !isRepeated(payload)
        if (isNew && isInFront()) openCodeStep(payload, reply.data)
        if (!isNew || !goesOnByCallback(payload.from)) payload.cb?.(reply)
      },
      refused(reply, { payload }, { isInFront }) {
        const first = firstError(reply)
        // A code that was sent before is still valid.
        if (first === 'action' && payload.from !== 'deeplink') {
          if (!isRepeated(payload) && isInFront()) openCodeStep(payload)
          return { type: types.AUTH_OTP_GET_SUCCESS }
        }
        if (payload.from === 'deeplink') payload.cb?.(reply)
        if (['changeNumber', 'deeplink'].includes(payload.from) || first === 'phone_number')
          // The screen behind the request cannot show it: the error panel does.
          return { type: types.AUTH_OTP_GET_II_FAIL, noRetry: true }
        payload.cb?.(reply)
      },
    },
    checkOTP: {
      done: (reply, { payload }, tools) => next[roadOf(payload.from).next](payload, tools, reply),
      refused: (reply, { payload }) => void payload.cb?.(reply),
    },
    resetPassword: {
      done(reply, { payload }, tools) {
        const { from, new_password, confirm_password, onStart, onDone } = payload
        const password = { new_password, confirm_password }
        if (from === 'deeplink_last_step')
          endRoad(tools, 'deeplink', () =>
            service.dispatch(reset([name.FORGOT_PASSWORD_SUCCESS, { from: 'deeplink' }])),
          )
        else if (from !== 'deeplink') endRoad(tools, from)
        else if (tools.isInFront())
          tools.dispatch(
            authentication.getOTP({
              password,
              phone_number: reply.data?.phone_number ?? '',
              is_live: isLive(),
              from,
              onStart,
              onDone,
            }),
          )
      },
    },
    changePassword: {
      done: (_, __, tools) => endRoad(tools, 'changePassword'),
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
    work(_, tools) {
      const answer = askLogout(tools, AbortSignal.timeout(5000))
      // Here it counts at once, whatever the server says.
      signOutHere(tools)
      google.signOut().catch(() => {})
      farewell.current = tellServer(answer, tools)
    },
  },
  {
    types: types.AUTH_LOGOUT_OFFLINE,
    check(action, { getState }) {
      // In the middle of an order, say: nobody has asked for it.
      if (selectors.isLogin(getState()))
        Toast.show({
          type: 'default',
          props: { type: 'warning', text: translator.t('session_has_ended') },
        })
      return action
    },
    work(_, tools) {
      signOutHere(tools)
      forget('tags', 'user_id')
    },
  },
)

import { AppConfig } from '@/api/AppConfig'
import { device } from '@/platform/device'
import { feature } from '@/state/feature'
import { buildRequestHeadersNoCache } from '@/state/headers'
import { only } from '@/state/persistence'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'
import { codeOf } from '@/utilities/googleSignIn'
import { flowOf, type ResendFrom } from './otpFlow'
import type { CheckReply, CodeReply, GoogleToken, RegisteredUser, SessionToken } from './records'
import { googleHandlers, handlers, initial, initialGoogle } from './slice'
import { keep } from './storedSession'

export interface Credentials {
  username: string
  password: string
}

export interface NewPassword {
  new_password: string
  confirm_password: string
}

/** What the screens of a phone verification hand on to each other beside the phone number. */
interface FlowData {
  dataLogin?: Credentials
  password?: NewPassword
  /** Called once the code has been accepted. */
  callback?(): void
}

export interface CodeRequest extends FlowData {
  phone_number: string
  from: ResendFrom
  is_live: '0' | '1'
  old_phone_number?: string
  isResend?: boolean
}

export interface CodeCheck extends FlowData {
  from: ResendFrom
  data: { phone_number: string; otp_code: string; old_phone_number?: string }
}

interface SocialLogin {
  token: string
  provider: 'google' | 'apple'
  os: 'ios' | 'android'
  name: string
  from: 'login'
  register?: boolean
}

/**
 * Stored before a sign-in is sent. If its response is lost, the next start drops the session, since the
 * server may have signed the user in.
 */
const noteSignIn = () => keep('tags', {})

/** A response without a token leaves the present tokens in place. */
const tokens = ({ data }: { data?: { token?: Partial<SessionToken> } }) =>
  data?.token?.token_code
    ? { token: data.token.token_code, refreshToken: data.token.refresh_token ?? '' }
    : {}

const userId = (who: ReturnType<typeof flowOf>['requestUser'], root: RootState) =>
  who === 'registered'
    ? selectors.dataRegister(root).user_id
    : who === 'profile'
      ? selectors.userID(root)
      : who

const session = feature({
  key: 'authentication',
  initial,
  stored: only('isLogin', 'onDashboard', 'onActiveLocation'),
  rows: (request, setter) => ({
    set: setter<Partial<typeof initial>>(types.AUTH_SET, (_, fields) => fields),
    setFlag: setter(types.AUTH_SET_DASHBOARD, () => ({ onDashboard: false })),
    setFlagLocation: setter(types.AUTH_SET_LOCATION, () => ({ onActiveLocation: false })),
    tags: setter<string | undefined>(types.TAGS, (_, tags) => ({ tags })),
    setToken: setter<SessionToken>(types.SET_TOKEN, (_, { token_code, refresh_token }) => ({
      token: token_code,
      refreshToken: refresh_token,
    })),
    setRefreshTokenGoogle: setter<{ request: { url: string } }>(
      types.SET_REFRESH_TOKEN_GOOGLE,
      (_, { request }) => ({
        refreshTokenGoogle: codeOf(request.url),
      }),
    ),
    logout: setter(types.AUTH_LOGOUT),
    logoutOffline: setter(types.AUTH_LOGOUT_OFFLINE),
    logoutCache: setter<unknown>(types.AUTH_LOGOUT_CACHE),
    successLogout: setter(types.AUTH_LOGOUT_SUCCESS),

    getToken: request<never, { token: SessionToken }>({
      type: types.AUTH_TOKEN_GET,
      endpoint: 'GetToken',
      headers: buildRequestHeadersNoCache,
      status: 'statusGetToken',
      busy: 'status',
      timing: { latest: true, throttle: 6000 },
      forInstallation: true,
      send: async () => ({
        name: AppConfig.TOKEN_CLIENT_NAME,
        secret_key: AppConfig.TOKEN_CLIENT_SECRET,
        device_id: await device.uniqueId(),
        device_type: device.model,
      }),
      keep: tokens,
    }),
    refreshSession: request<never, { token: SessionToken }>({
      type: types.AUTH_SESSION_REFRESH,
      outcome: 'AUTH_SESSION',
      endpoint: 'SessionRefresh',
      headers: () => undefined,
      status: 'statusSession',
      busy: 'status',
      timing: { throttle: 6000 },
      forInstallation: true,
      send: (_, root) => ({ token: selectors.apiToken(root), refresh_token: selectors.refreshToken(root) }),
      keep: tokens,
    }),
    login: request<Credentials & { from: 'login' | 'register' }, { phone_number?: string }>({
      type: types.AUTH_LOGIN,
      endpoint: 'Login',
      status: 'statusLogin',
      cb: 'refused',
      coversApp: true,
      async send({ username, password }) {
        await noteSignIn()
        return { username, password }
      },
    }),
    loginSocial: request<SocialLogin, { phone_number?: string }>({
      type: types.AUTH_LOGIN_SOCIAL,
      endpoint: 'LoginSocial',
      status: 'statusLogin',
      cb: 'refused',
      coversApp: true,
      async send({ token, provider, os, name }) {
        await noteSignIn()
        return { token, provider, os, name }
      },
    }),
    register: request<
      Credentials & { name: string; confirm_password: string; referral_code: string },
      { user: RegisteredUser }
    >({
      type: types.AUTH_REGISTER,
      endpoint: 'Register',
      status: 'statusRegister',
      cb: 'refused',
      coversApp: true,
      send: ({ name, username, password, confirm_password, referral_code }) => ({
        name,
        username,
        password,
        confirm_password,
        referral_code,
      }),
      keep: ({ data }) => ({ dataRegister: data?.user ?? {} }),
    }),
    getOTP: request<CodeRequest, CodeReply>({
      type: types.AUTH_OTP_GET,
      endpoint: ({ from }) => flowOf(from).request,
      status: 'statusOTP',
      cb: 'effect',
      coversApp: true,
      send: ({ phone_number, is_live, from, old_phone_number }, root) => ({
        phone_number,
        is_live,
        action: flowOf(from).action,
        user_id: userId(flowOf(from).requestUser, root),
        old_phone_number,
      }),
      keep: ({ data }) => ({ dataOTP: data ?? {} }),
    }),
    checkOTP: request<CodeCheck, CheckReply>({
      type: types.AUTH_CHECK_OTP,
      endpoint: ({ from }) => flowOf(from).check,
      status: 'statusCheckOTP',
      cb: 'effect',
      coversApp: true,
      send: ({ from, data }, root) => ({
        ...data,
        user_id: userId(flowOf(from).checkUser, root),
        action: flowOf(from).action,
      }),
      keep: ({ data }) => ({ isGetReferralVoucher: data?.has_coupon, referralVoucherRegis: data?.coupon }),
    }),
    resetPassword: request<
      NewPassword & {
        from: 'resetPassword' | 'resetPassword_profile' | 'deeplink' | 'deeplink_last_step'
        username?: string
      },
      { phone_number?: string }
    >({
      type: types.AUTH_RESET_PASSWORD,
      endpoint: 'ResetPassword',
      status: 'statusResetPassword',
      cb: 'refused',
      coversApp: true,
      send: ({ new_password, confirm_password, username }) => ({ new_password, confirm_password, username }),
    }),
    changePassword: request<{ data: NewPassword & { existing_password: string } }>({
      type: types.AUTH_CHANGE_PASSWORD,
      endpoint: 'ChangePassword',
      status: 'statusChangePassword',
      cb: 'refused',
      coversApp: true,
      send: ({ data }) => data,
    }),
    checkGoogleConnection: request<never, { is_connect_google: boolean }>({
      type: types.CHECK_GOOGLE_CONNECTION,
      endpoint: 'CheckGoogleConnection',
      status: 'statusCheckGoogleConnection',
      timing: { debounce: 200, latest: true },
      keep: ({ data }) => ({ isConnectGoogle: data?.is_connect_google }),
    }),
    deleteAcc: request<{ data?: object }>({
      type: types.DELETE_ACC,
      endpoint: 'DeleteAcc',
      status: 'statusDeleteAcc',
      coversApp: true,
      send: ({ data }) => ({ ...data }),
    }),
    userCreateContactUs: request<{ data: { email: string; description: string } }>({
      type: types.USER_CREATE_CONTACT_US,
      endpoint: 'UserCreateContactUs',
      status: 'statusUserCreateContactUs',
      coversApp: true,
      addsOne: true,
      send: ({ data: { email, description } }) => ({ email, description }),
    }),
    reactivateUser: request<{ service_id?: string | null }>({
      type: types.REACTIVATE_USER,
      endpoint: 'ReactivateUser',
      coversApp: true,
      send: ({ service_id }) => ({ service_id }),
    }),
  }),
  handlers,
})

const google = feature({
  key: 'auth_google',
  initial: initialGoogle,
  stored: only('oauthUrl'),
  rows: (request, setter) => ({
    clearAuthGoogle: setter(types.CLEAR_AUTH_GOOGLE),
    googleSignIn: request<never, string>({
      type: types.GOOGLE_SIGNIN,
      endpoint: 'GoogleSignIn',
      status: 'status',
      keep: ({ data }) => ({ oauthUrl: data }),
    }),
    getGoogleToken: request<{ serverCode: string }, GoogleToken>({
      type: types.GET_GOOGLE_TOKEN,
      endpoint: 'GetGoogleToken',
      status: 'statusGetGoogleToken',
      timing: { latest: true },
      send: ({ serverCode }) => ({ code: serverCode }),
      keep: ({ data }) => ({ googleToken: data }),
    }),
    revokeGoogleToken: request<{ access_token: string }>({
      type: types.REVOKE_GOOGLE_ACCESS_TOKEN,
      endpoint: 'RemoveGoogleAccessToken',
      status: 'statusRevokeGoogleToken',
      timing: { latest: true },
      send: ({ access_token }) => ({ access_token }),
    }),
  }),
  handlers: googleHandlers,
})

export const authentication = {
  ...session.creators,
  ...google.creators,
}

export const registerSession = session.register
export const authGoogleSlice = google.register()

import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { CodeReply, GoogleToken, ReferralVoucher, RegisteredUser } from './records'

export const initial = {
  status: '' as Status,
  message: '' as unknown,
  /** The onboarding is still to be shown. */
  onDashboard: true,
  /** The location step is still to be shown. */
  onActiveLocation: true,
  isLogin: false,
  /** The prompt to sign in is open: a guest has tapped something that needs an account. */
  modalVisible: false,
  token: '',
  refreshToken: '',
  statusLogin: '' as Status,
  statusSession: '' as Status,
  statusRegister: '' as Status,
  statusOTP: '' as Status,
  statusCheckOTP: '' as Status,
  statusResetPassword: '' as Status,
  statusChangePassword: '' as Status,
  statusGetToken: '' as Status,
  dataRegister: {} as Partial<RegisteredUser>,
  dataOTP: {} as CodeReply,
  /** The phone number by which push messages reach the user. */
  tags: '' as string | undefined,
  isConnectGoogle: false as boolean | undefined,
  statusCheckGoogleConnection: '' as Status,
  statusDeleteAcc: '' as Status,
  statusUserCreateContactUs: '' as Status,
  isGetReferralVoucher: false as boolean | undefined,
  referralVoucherRegis: {} as Partial<ReferralVoucher> | undefined,
  refreshTokenGoogle: undefined as string | undefined,
}

export const initialGoogle = {
  status: '' as Status,
  statusGetGoogleToken: '' as Status,
  statusRevokeGoogleToken: '' as Status,
  oauthUrl: '',
  googleToken: {} as GoogleToken,
  message: '' as unknown,
}

type Authentication = typeof initial
type AuthGoogle = typeof initialGoogle

declare module '@/state/slices' {
  interface Slices {
    authentication: Authentication
    auth_google: AuthGoogle
  }
}

const signedOut = (slice: Authentication): Authentication => ({ ...slice, status: '', isLogin: false })

export const handlers: Handlers<Authentication> = {
  // Signing out keeps the tokens: they belong to the installation, not to the user.
  [types.CLEAR_DATA]: ({ token, refreshToken, statusSession, statusGetToken, onActiveLocation }) => ({
    ...initial,
    token,
    refreshToken,
    statusSession,
    statusGetToken,
    onActiveLocation,
    onDashboard: false,
  }),
  [types.START_ANEW]: (slice) => slice,
  [types.AUTH_LOGOUT]: (slice) => ({ ...slice, status: 'loading' }),
  [types.AUTH_LOGOUT_SUCCESS]: signedOut,
  [types.AUTH_LOGOUT_OFFLINE]: signedOut,
  [types.AUTH_OTP_GET_II_FAIL]: (slice, message) => ({ ...slice, statusOTP: 'fail', message }),
}

export const googleHandlers: Handlers<AuthGoogle> = {
  [types.CLEAR_DATA]: (slice) => slice,
  [types.CLEAR_AUTH_GOOGLE]: ({ oauthUrl }) => ({ ...initialGoogle, oauthUrl }),
  [types.GOOGLE_SIGNIN_FAIL]: (slice) => slice,
  [types.GOOGLE_SIGNIN_ERR]: (slice) => slice,
}

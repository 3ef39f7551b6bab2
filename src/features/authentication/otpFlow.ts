import { name, type RouteName } from '@/navigation/name'

/** Whose `user_id` is sent when a code is requested or checked. */
type UserId = 'registered' | 'profile' | '0' | undefined

interface Flow {
  /** What the code is for, as the server names it. */
  action: string
  request: 'GetOTP' | 'GenerateOTP'
  check: 'CheckOTP' | 'VerifyOTP'
  requestUser?: UserId
  checkUser?: UserId
  /** The screen where the code is typed. */
  step: RouteName
  /** What a correct code leads to. */
  next: 'signIn' | 'askPassword' | 'savePassword' | 'askNumber' | 'changeNumber' | 'addNumber' | 'callback'
}

const account = { request: 'GetOTP', check: 'CheckOTP' } as const
const other = { request: 'GenerateOTP', check: 'VerifyOTP' } as const
const newAccount = { ...account, requestUser: 'registered', checkUser: 'registered' } as const
const member = { ...account, requestUser: 'profile', checkUser: 'profile' } as const
const recovery = {
  action: 'reset_password',
  ...account,
  checkUser: '0',
  step: name.FORGOT_PASSWORD_STEP_2,
} as const

/** Every flow that verifies a phone number with a one-time code, by its `from`. */
export const OTPFlow = {
  register: { action: 'registration', ...newAccount, step: name.REGISTER_STEP_3, next: 'signIn' },
  resetPassword: { ...recovery, next: 'askPassword' },
  resetPassword_profile: { ...recovery, next: 'askPassword' },
  deeplink: { ...recovery, next: 'savePassword' },
  changeNumber: { action: 'change_number_1', ...member, step: name.UPDATE_PHONE_STEP_I, next: 'askNumber' },
  changeNumber_2: {
    action: 'change_number_2',
    ...member,
    step: name.UPDATE_PHONE_STEP_III,
    next: 'changeNumber',
  },
  no_number_yet: { action: 'add_phone_number', ...other, step: name.UPDATE_PHONE_STEP_I, next: 'addNumber' },
  create_booking: {
    action: 'create_booking',
    ...other,
    checkUser: '0',
    step: name.OTP_CONFIRM_BOOKING,
    next: 'callback',
  },
} as const satisfies Record<string, Flow>

export type From = keyof typeof OTPFlow

/** When another code is requested, most flows say so in `from`, two with `isResend`. */
export type ResendFrom = From | `resend_${From}`

export const flowOf = (from: ResendFrom): Flow => OTPFlow[from.replace(/^resend_/, '') as From]

/** After a correct code, these flows return to the screen where they began and call its `callback`. */
export const goesOnByCallback = (from: ResendFrom) => flowOf(from).request === other.request

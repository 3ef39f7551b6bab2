import { name, type RouteName } from '@/navigation/name'

/** Who is asked about, in the request for a code and in its check. */
type UserId = 'registered' | 'profile' | '0' | undefined

interface Road {
  /** What the server knows the code to be for. */
  action: string
  request: 'GetOTP' | 'GenerateOTP'
  check: 'CheckOTP' | 'VerifyOTP'
  requestUser?: UserId
  checkUser?: UserId
  /** The screen that takes the code. */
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

/** Every road that proves a phone number by a one-time code, by its `from`. */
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
} as const satisfies Record<string, Road>

export type From = keyof typeof OTPFlow

/** A repeated request for a code: most roads mark it in `from`, two with `isResend`. */
export type ResendFrom = From | `resend_${From}`

export const roadOf = (from: ResendFrom): Road => OTPFlow[from.replace(/^resend_/, '') as From]

/** These roads go on where they began, through `callback`, once the code has been accepted. */
export const goesOnByCallback = (from: ResendFrom) => roadOf(from).request === other.request

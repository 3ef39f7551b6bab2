import type { Endpoint } from '../../api/endpoints'

/** Who is asked about, in the request for a code and in its check. */
type UserId = 'registered' | 'profile' | '0' | undefined

interface Road {
  /** What the server knows the code to be for. */
  action: string
  request: Endpoint
  check: Endpoint
  requestUser?: UserId
  checkUser?: UserId
}

const account = { request: 'GetOTP', check: 'CheckOTP' } as const
const other = { request: 'GenerateOTP', check: 'VerifyOTP' } as const
const recovery: Road = { action: 'reset_password', ...account, checkUser: '0' }

/** Every road that proves a phone number by a one-time code, by its `from`. */
export const OTPFlow = {
  register: { action: 'registration', ...account, requestUser: 'registered', checkUser: 'registered' },
  resetPassword: recovery,
  resetPassword_profile: recovery,
  deeplink: recovery,
  changeNumber: { action: 'change_number_1', ...account, requestUser: 'profile', checkUser: 'profile' },
  changeNumber_2: { action: 'change_number_2', ...account, requestUser: 'profile', checkUser: 'profile' },
  no_number_yet: { action: 'add_phone_number', ...other },
  create_booking: { action: 'create_booking', ...other, checkUser: '0' },
} as const satisfies Record<string, Road>

export type From = keyof typeof OTPFlow

/** These roads go on where they began, through `callback`, once the code has been accepted. */
export const goesOnByCallback = (from: string) => from === 'create_booking' || from === 'no_number_yet'

/** A repeated request for a code: most roads mark it in `from`, two with `isResend`. */
export type ResendFrom = From | `resend_${From}`

export const roadOf = (from: ResendFrom): Road => OTPFlow[from.replace(/^resend_/, '') as From]

import type { Endpoint } from '../src/api/endpoints.ts'
import type {
  CheckReply,
  CodeReply,
  RegisteredUser,
  SessionToken,
} from '../src/features/authentication/records.ts'
import { type Account, accounts, findAccount, newAccount } from './accounts.ts'
import { type Ask, on as answer } from './api.ts'
import { checkNumber } from './business/owners.ts'
import { deliver } from './deliver.ts'
import { refuse, refuseField } from './refusal.ts'
import { openSession, renewSession, type Session } from './sessions.ts'
import { seeded } from './world.ts'

interface Code {
  phone_number: string
  action: string
  otp_code: string
  expires: number
}

const minutes = 5

/** The handlers in this file get every field as a text. Lists and objects are refused. */
const on = <B>(name: Endpoint, access: 'open' | 'guest' | 'member', handle: (ask: Ask<B>) => unknown) =>
  answer<Record<string, unknown>>(name, access, (ask) => {
    const fields = Object.entries(ask.data).filter(([, value]) => value !== null && value !== undefined)
    if (fields.some(([, value]) => typeof value === 'object')) refuse('These must be texts')
    return handle({
      ...ask,
      data: Object.fromEntries(fields.map(([key, value]) => [key, String(value)])) as B,
    })
  })

const state = seeded(() => ({ codes: [] as Code[] }))

/** The code that was sent last to a phone number, for tests that type it. */
export const codeFor = (phone: string) =>
  state.codes.findLast((each) => each.phone_number === phone)?.otp_code ?? ''

const pairOf = ({ token_code, refresh_token, user_id }: Session): { token: SessionToken } => ({
  token: { token_code, refresh_token, token_profile: user_id ? { user_id } : undefined },
})

on<{ device_id: string; name: string }>('GetToken', 'open', ({ data }) => {
  if (!data.device_id || !data.name) refuse('The client is not known')
  return pairOf(openSession(data.device_id))
})

on<{ token: string; refresh_token: string }>('SessionRefresh', 'open', ({ data }) =>
  pairOf(renewSession(data.token, data.refresh_token)),
)

on('Logout', 'guest', ({ session }) => {
  session.user_id = undefined
})

function signIn(session: Session, account: Account) {
  if (account.status === 'Deleted')
    refuseField('request_delete', ['This account is no longer active', 'Akun ini sudah tidak aktif'])
  // A code that the previous user has confirmed must not count for this one.
  Object.assign(session, { user_id: account.user_id, confirmedAction: undefined })
  return { phone_number: account.phone_number }
}

on<{ username: string; password: string }>('Login', 'guest', ({ data, session }) => {
  const account = findAccount(data.username)
  if (!account) return refuseField('username', ['This account is not registered', 'Akun ini belum terdaftar'])
  if (account.password !== data.password)
    refuseField('password', ['The password is not correct', 'Kata sandi salah'])
  return signIn(session, account)
})

on<{ token: string; provider: string; name: string }>('LoginSocial', 'guest', ({ data, session, lang }) => {
  if (!data.token) refuse(['The sign-in with this account did not succeed', 'Gagal masuk dengan akun ini'])
  const identity = `${data.provider}.${data.token}`.toLowerCase()
  const known = accounts.list.find((each) => each.identity === identity)
  if (known) return signIn(session, known)
  const account = newAccount({
    user_id: accounts.list.length + 1,
    identity,
    // The user can change it in the profile.
    username: identity,
    name: data.name || 'Sari Wulandari',
    language: lang,
  })
  accounts.list.push(account)
  return signIn(session, account)
})

const differ = ['Password not match', 'Kata sandi tidak sama'] as const

interface Registration {
  name: string
  username: string
  password: string
  confirm_password: string
  referral_code?: string
}

on<Registration>('Register', 'guest', ({ data, lang }): { user: RegisteredUser } => {
  const { name, password, confirm_password, referral_code } = data
  const username = String(data.username ?? '').toLowerCase()
  const taken = accounts.list.find((each) => each.username === username)
  if (taken && taken.status !== 'Inactive')
    refuseField('username', ['This username is already taken', 'Username ini sudah dipakai'])
  if (password !== confirm_password) refuseField('confirm_password', differ)
  const inviter =
    referral_code && accounts.list.find((each) => each.referral_code === referral_code.toUpperCase())
  if (referral_code && !inviter)
    refuseField('referral_code', ['This invitation code does not exist', 'Kode undangan ini tidak ada'])
  const account =
    taken ??
    newAccount({
      user_id: accounts.list.length + 1,
      username,
      name,
      language: lang,
      status: 'Inactive',
      // The registration form does not ask for an e-mail address.
      email: '',
      is_email_verified: false,
    })
  Object.assign(account, { name, password, invited_by: referral_code || undefined })
  if (!taken) accounts.list.push(account)
  return { user: { user_id: account.user_id, status: account.status } }
})

interface CodeRequest {
  phone_number: string
  action: string
  is_live: string
  user_id?: number
}

const digits = (phone: string) => String(phone ?? '').replace(/\D/g, '')
const holderOf = (phone: string) =>
  accounts.list.find((each) => each.phone_number === digits(phone) && each.status !== 'Inactive')

export function sendCode({ phone_number, action, is_live }: CodeRequest): CodeReply {
  const isNew = action === 'registration' || action === 'change_number_2' || action === 'add_phone_number'
  if (isNew && holderOf(phone_number))
    refuseField('phone_number', ['This number belongs to another account', 'Nomor ini dipakai akun lain'])
  if (action === 'reset_password' && !holderOf(phone_number))
    refuseField('phone_number', ['This number is not registered', 'Nomor ini belum terdaftar'])
  const phone = digits(phone_number)
  let otp_code = ''
  // The new code differs from the last one, so that the last one is refused.
  do otp_code = String(Math.floor(1000 + Math.random() * 9000))
  while (otp_code === codeFor(phone))
  state.codes = state.codes.filter((each) => each.phone_number !== phone || each.action !== action)
  state.codes.push({ phone_number: phone, action, otp_code, expires: Date.now() + minutes * 60_000 })
  if (is_live === '0') return { phone_number: phone, otp_code }
  deliver(`The code for +${phone} is ${otp_code}`)
  return { phone_number: phone }
}

on<CodeRequest>('GetOTP', 'guest', ({ data }) => sendCode(data))
/** The actions that take money from the balance. */
type Spending = 'withdraw' | 'create_booking'
const isSpending = (action: string) => action === 'withdraw' || action === 'create_booking'

/** A code that releases money belongs to the account's own phone number, whatever number is sent. */
const ownPhone = <T extends CodeRequest | CodeCheck>(data: T, user: Account): T =>
  isSpending(data.action) ? { ...data, phone_number: user.phone_number } : data

on<CodeRequest>('GenerateOTP', 'member', ({ data, user, session }) => {
  if (data.action.startsWith('bussiness_')) checkNumber(data, user, session)
  return sendCode(ownPhone(data, user))
})

interface CodeCheck {
  phone_number: string
  otp_code: string
  action: string
  user_id?: number | string
}

const isFor =
  ({ phone_number, action }: Pick<CodeCheck, 'phone_number' | 'action'>) =>
  (code: (typeof state.codes)[number]) =>
    code.phone_number === digits(phone_number) && code.action === action

/** Refuses a wrong or expired code. A correct one stays valid, so that a failed step can be tried again. */
export function checkCode({ otp_code, ...purpose }: CodeCheck) {
  const code = state.codes.find(isFor(purpose))
  if (code?.otp_code !== String(otp_code))
    refuseField('otp_code', ['The OTP code is not correct', 'Kode OTP salah'])
  if (code!.expires < Date.now())
    refuseField('otp_code', ['The OTP code has expired', 'Kode OTP sudah kedaluwarsa'])
}

export function endCode(purpose: Pick<CodeCheck, 'phone_number' | 'action'>) {
  state.codes = state.codes.filter((code) => !isFor(purpose)(code))
}

/** Checks a code and ends it, so that it counts only once. */
function useCode(check: CodeCheck) {
  checkCode(check)
  endCode(check)
}

on<CodeCheck>('CheckOTP', 'guest', ({ data, session, user }): CheckReply => {
  useCode(data)
  const phone = digits(data.phone_number)
  session.verifiedPhone = phone
  if (data.action === 'change_number_2' && user) user.phone_number = phone
  if (data.action !== 'registration') return {}
  const account = accounts.list.find((each) => each.user_id === Number(data.user_id))
  if (!account) return refuse(['This registration is not known', 'Pendaftaran ini tidak dikenal'])
  Object.assign(account, { phone_number: phone, status: 'Active' })
  if (!account.invited_by) return { has_coupon: false }
  return { has_coupon: true, coupon: { coupon_id: 1, discount_amount_format: 'Rp 50.000' } }
})

/** Ends the code that has released money, so that it can't release more. */
export function endSpending(action: Spending, { session, user }: Ask) {
  session.confirmedAction = undefined
  endCode({ phone_number: user.phone_number, action })
}

on<CodeCheck>('VerifyOTP', 'member', ({ data, session, user }) => {
  const check = ownPhone(data, user)
  checkCode(check)
  // A code that releases money stays valid until the money has left: a failed payment can be tried again.
  if (!isSpending(data.action)) endCode(check)
  session.confirmedAction = data.action
  session.confirmedPhone = digits(data.phone_number)
  if (data.action === 'add_phone_number') user.phone_number = digits(data.phone_number)
})

interface Reset {
  new_password: string
  confirm_password: string
  username?: string
}

on<Reset>('ResetPassword', 'guest', ({ data, session }): CodeReply => {
  if (!data.new_password || data.new_password !== data.confirm_password)
    refuseField('confirm_password', differ)
  if (data.username) {
    // The request comes from a link, which proves nothing. The app checks a code sent to this number first,
    // and then sends the new password again.
    const account = findAccount(data.username)
    if (!account)
      return refuseField('username', ['This account is not registered', 'Akun ini belum terdaftar'])
    return { phone_number: account.phone_number }
  }
  const account = session.verifiedPhone && holderOf(session.verifiedPhone)
  if (!account) return refuse(['Verify your phone number first', 'Verifikasi nomor HP kamu dulu'])
  account.password = data.new_password
  session.verifiedPhone = undefined
  return {}
})

on<Reset & { existing_password: string }>('ChangePassword', 'member', ({ data, user }) => {
  if (data.existing_password !== user.password)
    refuseField('existing_password', ['The current password is not correct', 'Kata sandi saat ini salah'])
  user.password = data.new_password
})

on('DeleteAcc', 'member', ({ user }) => {
  user.status = 'Deleted'
})

on<{ email: string; description: string }>('UserCreateContactUs', 'guest', ({ data }) => {
  if (!/^\S+@\S+\.\S+$/.test(data.email ?? ''))
    refuseField('email', ['Incorrect Email Address', 'Alamat email salah'])
  const account = findAccount(data.email)
  const link = `?entity=reactivate_user&entity_id=${account?.user_id ?? 0}`
  deliver(`A link that reactivates the account of ${data.email}: ${link}`)
})

on<{ service_id: string }>('ReactivateUser', 'guest', ({ data }) => {
  const account = accounts.list.find((each) => each.user_id === Number(data.service_id))
  if (account?.status !== 'Deleted')
    return refuse(['This link is no longer valid', 'Link ini sudah tidak berlaku'])
  account.status = 'Active'
})

import type {
  ActivitySummary,
  BadgeReply,
  InvitedFriend,
  ReferralList,
  UserProfile,
} from '../src/features/profile/records.ts'
import { type Account, accounts } from './accounts.ts'
import { on } from './api.ts'
import { contributionsOf, countsOf } from './contribution/counts.ts'
import { deliver } from './deliver.ts'
import { type Lang, pageOf, say, type Words } from './format.ts'
import { levelOf, levels } from './levels.ts'
import { addressOf } from './pages.ts'
import { isRewarded } from './promotion/invitations.ts'
import { refuse } from './refusal.ts'
import { travellers } from './seed/reviews.ts'
import { keepFiles } from './uploads.ts'
import { seeded } from './world.ts'

interface Code {
  user_id: number
  email: string
  otp_code: string
}

const state = seeded(() => ({
  codes: [] as Code[],
  /** E-mail addresses that were confirmed with a code, by account. */
  proven: {} as Record<number, string>,
}))

/** The code that was sent last to an e-mail address, for tests that type it. */
export const mailedCode = (email: string) =>
  state.codes.findLast((each) => each.email === email)?.otp_code ?? ''

on('GetProfile', 'member', ({ user }): UserProfile => {
  const { password: _, status: __, invited_by: ___, ...profile } = user
  return profile
})

const isTaken = (user: Account, field: 'username' | 'email', value: string) =>
  value && accounts.list.some((each) => each !== user && each[field] === value)

const taken = {
  username: ['This username is already taken', 'Username ini sudah dipakai'],
  email: ['This email belongs to another account', 'Email ini sudah dipakai akun lain'],
} satisfies Record<string, Words>

function checkFree(user: Account, field: 'username' | 'email', value: string | undefined, lang: Lang) {
  const message = say(lang, taken[field])
  if (isTaken(user, field, value ?? '')) refuse(message, [{ code: field, message }])
}

on<Partial<UserProfile>>('UpdateProfile', 'member', ({ data, user, lang }) => {
  checkFree(user, 'username', data.username, lang)
  checkFree(user, 'email', data.email, lang)
  // The phone number is missing here: it changes only with a code.
  const { name, username, email, instagram, facebook } = data
  const { language, send_content_notif, send_live_moment_notif } = data
  const changes = {
    name,
    username,
    email,
    instagram,
    facebook,
    language,
    send_content_notif,
    send_live_moment_notif,
  }
  if (email !== undefined && email !== user.email)
    user.is_email_verified = !!email && state.proven[user.user_id] === email
  Object.assign(user, Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)))
})

on<{ file: File }>('UpdateProfilePicture', 'member', ({ data, user }) => {
  const [file] = keepFiles(data.file)
  if (!file?.type.startsWith('image/')) return refuse(['Please send a picture', 'Kirim sebuah foto, ya'])
  user.avatar = file.key
})

on('ProfileActivitySummary', 'member', (ask): ActivitySummary => {
  const { user, lang } = ask
  return {
    total_contribute: contributionsOf(user),
    total_file: countsOf(user).files,
    name: user.name,
    username: user.username,
    avatar: user.avatar,
    tnc_link: addressOf(ask, 'terms', lang),
    privacy_policy_link: addressOf(ask, 'privacy', lang),
  }
})

on('ProfileBadge', 'member', ({ user, lang }): BadgeReply => {
  const { files: _, ...kinds } = countsOf(user)
  const contribution = contributionsOf(user)
  const level = levelOf(contribution)
  return {
    user_badge: {
      id: (level + 1) as 1 | 2 | 3 | 4,
      title: say(lang, levels[level]![1]),
      current_point: contribution,
      next_point: (levels[level + 1] ?? levels[level]!)[0],
    },
    contribution,
    ...kinds,
  }
})

on<{ email: string }>('SendEmailVerification', 'member', ({ data, user, lang }) => {
  const { email = '' } = data
  const message = say(lang, ['Incorrect email address', 'Alamat email salah'])
  if (!/^\S+@\S+\.\S+$/.test(email)) refuse(message, [{ code: 'email', message }])
  checkFree(user, 'email', email, lang)
  const otp_code = String(Math.floor(1000 + Math.random() * 9000))
  state.codes = state.codes.filter((each) => each.user_id !== user.user_id)
  state.codes.push({ user_id: user.user_id, email, otp_code })
  deliver(`The code for ${email} is ${otp_code}`)
})

on<{ otp_code: string }>('VerifyOTPEmail', 'member', ({ data, user, lang }) => {
  const sent = state.codes.find((each) => each.user_id === user.user_id)
  const message = say(lang, ['The OTP code is not correct', 'Kode OTP salah'])
  if (!sent || sent.otp_code !== String(data.otp_code))
    return refuse(message, [{ code: 'otp_code', message }])
  state.codes = state.codes.filter((each) => each !== sent)
  state.proven[user.user_id] = sent.email
  if (sent.email === user.email) user.is_email_verified = true
})

/** The first account begins with invited friends: the travellers who have written the seed's reviews. */
const invitedBefore = ({ user_id }: Account, lang: Lang) =>
  user_id === 1
    ? travellers.map(([name, face], i) => friend(name, face && `people/${face}.webp`, i % 3 > 0, lang))
    : []

const friend = (name: string, thumbnail = '', hasBooked: boolean, lang: Lang): InvitedFriend => ({
  name,
  thumbnail,
  use_voucher: say(
    lang,
    hasBooked ? ['Voucher received', 'Voucher diterima'] : ['Not booked yet', 'Belum booking'],
  ),
  use_voucher_status: hasBooked ? 'received' : 'pending',
})

on<{ page?: number; limit?: number }>('GetReferralList', 'member', ({ data, user, lang }): ReferralList => {
  const invited = accounts.list
    .filter((each) => each.invited_by?.toUpperCase() === user.referral_code && each.status === 'Active')
    .map((each) => friend(each.name, each.avatar, isRewarded(each), lang))
  const { items, paging } = pageOf([...invited, ...invitedBefore(user, lang)], data)
  return { ...paging, list: items }
})

import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { UserProfile } from '../records'

export const initial = {
  message: '' as unknown,
  statusGetProfile: '' as Status,
  statusUpdate: '' as Status,
  statusMySummary: '' as Status,
  statusEmailVerification: false as Status,
  statusVerifyOTPEmail: false as Status,
  /** The server has told it all; until then an empty field says nothing about the member. */
  isKnown: false,
  /** The same of the summary: contributions, photos and the pages of the terms. */
  isCounted: false,
  profileName: '',
  profileUsername: '',
  profilePicture: '',
  profilePhone: '',
  profileEmail: '',
  profileInstagram: '',
  profileFacebook: '',
  appLanguage: '' as 'en' | 'id' | '',
  /** The one before the change that is on its way. */
  formerLanguage: '' as 'en' | 'id' | '',
  notifContent: '' as 0 | 1 | '',
  notifLive: '' as 0 | 1 | '',
  userID: null as number | string | null,
  isBusinessAccount: null as 0 | 1 | null,
  profileBalance: { amount: null as number | null, amountFormat: '' },
  is_connect_google: false as boolean | undefined,
  is_email_verified: false as boolean | undefined,
  referralCode: '' as string | undefined,
  shareLinkReferralCode: '' as string | undefined,
  totalContribution: 0,
  totalFile: 0,
  /** The contributions once more: they make the badge. */
  totalBadge: 0,
  tncLink: '',
  privacyPolicyLink: '',
}

type Profile = typeof initial

declare module '@/state/slices' {
  interface Slices {
    profile: Profile
  }
}

export const profileFields = (data: Partial<UserProfile>): Partial<Profile> => ({
  isKnown: true,
  profileName: data.name ?? '',
  profileUsername: data.username ?? '',
  profilePicture: data.avatar ?? '',
  profilePhone: data.phone_number ?? '',
  profileEmail: data.email ?? '',
  profileInstagram: data.instagram ?? '',
  profileFacebook: data.facebook ?? '',
  // Experiences have a list of languages: that of a profile without any comes as an empty one, too.
  appLanguage: data.language?.length ? data.language : '',
  notifContent: data.send_content_notif ?? '',
  notifLive: data.send_live_moment_notif ?? '',
  userID: data.user_id ?? '',
  isBusinessAccount: data.is_bussiness_account ?? null,
  profileBalance: { amount: data.total_balance ?? null, amountFormat: data.total_balance_format ?? '' },
  is_connect_google: data.is_connect_google,
  is_email_verified: data.is_email_verified,
  referralCode: data.referral_code,
  shareLinkReferralCode: data.share_link,
})

const notUpdated =
  (statusUpdate: 'fail' | 'error'): Handlers<Profile>[string] =>
  (slice, action) => ({
    ...slice,
    statusUpdate,
    message: action.exception ?? action,
    appLanguage: slice.formerLanguage,
  })

export const handlers: Handlers<Profile> = {
  // Texts change with the tap, and back when the change does not get through.
  [types.UPDATE_PROFILE]: (slice, { payload }) => ({
    ...slice,
    statusUpdate: 'loading',
    appLanguage: payload.data.language ?? slice.appLanguage,
    formerLanguage: slice.appLanguage,
  }),
  // The balance has a request of its own, which brings a newer one than the profile did.
  [`${types.GET_TOTAL_BALANCE}_SUCCESS`]: (slice, { payload: { data } }) =>
    data
      ? {
          ...slice,
          profileBalance: { amount: data.total_balance, amountFormat: data.total_balance_format },
        }
      : slice,
  [`${types.UPDATE_PROFILE}_FAIL`]: notUpdated('fail'),
  [types.UPDATE_PROFILE_FAIL_II]: notUpdated('fail'),
  [`${types.UPDATE_PROFILE}_ERROR`]: notUpdated('error'),
  [types.SEND_EMAIL_VERIFICATION_EMAIL_FAIL]: (slice, message) => ({
    ...slice,
    statusEmailVerification: 'fail',
    message,
  }),
}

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
  /** The profile has loaded. Before that, an empty field doesn't mean that the user has left it empty. */
  isKnown: false,
  /** The summary has loaded: the numbers of contributions and photos, and the links to the terms. */
  isSummaryKnown: false,
  profileName: '',
  profileUsername: '',
  profilePicture: '',
  profilePhone: '',
  profileEmail: '',
  profileInstagram: '',
  profileFacebook: '',
  appLanguage: '' as 'en' | 'id' | '',
  /** The language to go back to if the request to change it fails. */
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
  /** The same number as `totalContribution`: the badge depends on it. */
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
  // Empty if the user has no language in the profile: the app then uses the phone's.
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
  // The app's language changes at once, and changes back if the request fails.
  [types.UPDATE_PROFILE]: (slice, { payload }) => ({
    ...slice,
    statusUpdate: 'loading',
    appLanguage: payload.data.language ?? slice.appLanguage,
    formerLanguage: slice.appLanguage,
  }),
  // The request for the balance alone brings a newer amount than the profile has.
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

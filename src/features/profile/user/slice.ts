import type { Status } from '../../../state/slices'
import type { UserProfile } from '../records'

export const initial = {
  message: '' as unknown,
  statusGetProfile: '' as Status,
  profileName: '',
  profileUsername: '',
  profilePicture: '',
  profilePhone: '',
  profileEmail: '',
  profileInstagram: '',
  profileFacebook: '',
  appLanguage: '' as 'en' | 'id' | '',
  notifContent: '' as 0 | 1 | '',
  notifLive: '' as 0 | 1 | '',
  userID: null as number | string | null,
  isBusinessAccount: null as 0 | 1 | null,
  profileBalance: { amount: null as number | null, amountFormat: '' },
  is_connect_google: false as boolean | undefined,
  is_email_verified: false as boolean | undefined,
  referralCode: '' as string | undefined,
  shareLinkReferralCode: '' as string | undefined,
}

type Profile = typeof initial

declare module '../../../state/slices' {
  interface Slices {
    profile: Profile
  }
}

export const profileFields = (data: Partial<UserProfile> = {}): Partial<Profile> => ({
  profileName: data.name ?? '',
  profileUsername: data.username ?? '',
  profilePicture: data.avatar ?? '',
  profilePhone: data.phone_number ?? '',
  profileEmail: data.email ?? '',
  profileInstagram: data.instagram ?? '',
  profileFacebook: data.facebook ?? '',
  appLanguage: data.language ?? '',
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

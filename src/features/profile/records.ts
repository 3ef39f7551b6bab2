import type { Page } from '../../api/reply'

export interface UserProfile {
  user_id: number
  name: string
  username: string
  /** A storage key. */
  avatar: string
  /** Digits that begin with the country code 62. */
  phone_number: string
  email: string
  instagram: string
  facebook: string
  language: 'en' | 'id'
  send_content_notif: 0 | 1
  send_live_moment_notif: 0 | 1
  is_bussiness_account: 0 | 1
  total_balance: number
  total_balance_format: string
  is_connect_google: boolean
  is_email_verified: boolean
  referral_code: string
  share_link: string
}

/** Changes all personal fields, one of the notification switches, or the language. */
export type ProfileUpdate =
  | Pick<UserProfile, 'name' | 'username' | 'phone_number' | 'email' | 'instagram' | 'facebook'>
  | Pick<UserProfile, 'send_content_notif'>
  | Pick<UserProfile, 'send_live_moment_notif'>
  | Pick<UserProfile, 'language'>

export interface ActivitySummary extends Pick<UserProfile, 'name' | 'username' | 'avatar'> {
  total_contribute: number
  /** Photos and videos. */
  total_file: number
  tnc_link: string
  privacy_policy_link: string
}

export interface UserBadge {
  /** 1: none yet, then the three levels. */
  id: 1 | 2 | 3 | 4
  title: string
  current_point: number
  next_point: number
}

/** The level, and what has been contributed of each kind. */
export interface BadgeReply {
  user_badge: UserBadge
  contribution: number
  /** Reviews of destinations. */
  review: number
  review_experience: number
  live_moment: number
  tips: number
}

export interface InvitedFriend {
  name: string
  thumbnail: string
  /** What has become of the voucher, as people read it. */
  use_voucher: string
  use_voucher_status: string
}

export interface ReferralList extends Page {
  list: InvitedFriend[]
}

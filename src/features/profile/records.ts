import type { Page } from '@/api/reply'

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

interface UserBadge {
  /** 1 before the first badge, 2 to 4 for the three badges. */
  id: 1 | 2 | 3 | 4
  title: string
  current_point: number
  next_point: number
}

/** The user's badge, and how many contributions of each kind they have made. */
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
  /** Says whether the user has got the voucher for this friend, as a text to show. */
  use_voucher: string
  use_voucher_status: string
}

export interface ReferralList extends Page {
  list: InvitedFriend[]
}

/** The kinds of notifications that the app knows. Others are shown, too, but open nothing. */
export type NotificationEntity =
  | 'upgrade_badge'
  | 'like_tips'
  | 'accept_live_moment'
  | 'reject_live_moment'
  | 'request_live_moment'
  | 'detail_balance'
  | 'detail_balance_success'
  | 'detail_balance_failed'
  | 'detail_balance_undefined'
  | 'complain_approve'
  | 'complain_reject'
  | 'booking_complain'
  | 'need_confirmation'
  | 'detail_broadcast'
  | 'booking_confirmed'
  | 'booking_rejected'
  | 'cancel_booking'
  | 'link_url_updated'
  | 'reschedule_booking_confirmed'
  | 'reschedule_booking_rejected'
  | 'reschedule_need_confirm'
  | 'reschedule_booking_pending_payment'
  | 'experience_publish'
  | 'experience_reject'
  | 'claim_coupon'
  | 'coupon_detail'
  | 'chat_service'
  | 'chat_service_merchant'
  | 'chat_service_experience'

export interface NotificationItem {
  notification_id: number
  entity: NotificationEntity | (string & {})
  entity_id: number
  /** Text between <bold> and </bold> is shown in bold. */
  message: string
  is_read: 0 | 1
  created_at_formatted: string
  reference_data?: {
    /** Storage keys: `avatar` shows a person, `thumbnail` a place or an experience. */
    avatar?: string
    thumbnail?: string
    /** "-" while a request is unanswered. */
    live_moment_status?: string
    place_id?: number
  }
}

export interface NotificationList extends Omit<Page, 'total'> {
  notifications: NotificationItem[]
}

/** Asks customer service why a business or an experience is suspended; `reference_id` says which one. */
export interface ContactUs {
  topic: 'merchant_suspend' | 'experience_suspend'
  reference_id?: number
  description: string
}

export interface FeedbackCategory {
  category_id: number
  name: string
}

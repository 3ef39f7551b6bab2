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

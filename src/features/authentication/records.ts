/** The pair that every request of this installation needs; `token_profile` names the user whom the server links to it. */
export interface SessionToken {
  token_code: string
  refresh_token: string
  token_profile?: { user_id?: number | string }
}

export interface RegisteredUser {
  user_id: number
  /** "Inactive" until the phone number is verified. */
  status: string
}

export interface ReferralVoucher {
  coupon_id: number
  discount_amount_format: string
}

export interface CodeReply {
  /** Only for codes that are not sent to a phone. */
  otp_code?: string
  phone_number?: string
}

export interface CheckReply {
  has_coupon?: boolean
  coupon?: ReferralVoucher
}

export interface GoogleToken {
  tokens?: { access_token: string; refresh_token: string }
  profile?: { name: string; email: string }
}

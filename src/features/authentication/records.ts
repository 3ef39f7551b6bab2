/** The tokens by which the server knows this installation; `token_profile` names its signed-in user. */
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
  /** Only in test builds, where the code is not sent to the phone. */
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

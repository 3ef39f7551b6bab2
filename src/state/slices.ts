/** The slices of the state; the text is the slice's field in the state and the key of its stored record. */
const SliceKey = {
  MAIN: 'main',
  AUTHENTICATION: 'authentication',
  PENDING: 'pending',
  ERROR: 'error',
  DIMENSIONS: 'dimensions',
  CHAT: 'chat',
  NOTIFICATION: 'notification',
  LISTENER: 'listener',
  PROFILE: 'profile',
  HOME: 'home',
  REVIEW: 'review',
  WRITE_REVIEW: 'writereview',
  DESTINATION: 'destination',
  MYPHOTO: 'myPhoto',
  MYCONTRIBUTION: 'myContribution',
  SUIT: 'suit',
  WISHLIST: 'wishlist',
  DETAIL_DESTINANTION: 'detailDestinantion',
  LIVE_MOMENT: 'live_moment',
  REPORT: 'report',
  TIPS: 'tips',
  PLACE: 'place',
  BUSINESS_ACCOUNT: 'business_account',
  DASHBOARD_BUSINESS: 'dashboardBusiness',
  EXPERIENCE: 'experience',
  BOOKING: 'booking',
  ACCOUNT_BALANCE: 'account_balance',
  COMPLAINT: 'complaint',
  MYTICKET: 'my_ticket',
  AUTHENTICATION_GOOGLE: 'auth_google',
  HELP_CENTER: 'help_center',
  VOUCHER: 'voucher',
  SEARCH: 'search',
  PROMO_MERCHANT: 'promo_merchant',
  FAIL: 'fail',
  SECURE: 'secure',
} as const

export type SliceName = (typeof SliceKey)[keyof typeof SliceKey]

/** Each slice adds its type here where it is declared: `declare module '…/state/slices' { interface Slices … }`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the slices
export interface Slices {}

export type RootState = { [K in SliceName]: K extends keyof Slices ? Slices[K] : any }

/** The values of a slice's status fields; an idle one holds the empty text or false. */
export const RequestStatus = {
  LOADING: 'loading',
  LOAD_MORE: 'load_more',
  LOAD_MORE_ERROR: 'load_more_error',
  SUCCESS: 'success',
  FAIL: 'fail',
  ERROR: 'error',
  ERROR_NETWORK: 'error_network',
} as const

export type Status = (typeof RequestStatus)[keyof typeof RequestStatus] | '' | false

/** The headers that a route can have, by the names of their components. */
export type HeaderKind =
  | 'TitleBackHeader'
  | 'TitleProgressHeader'
  | 'TitleDetailHeader'
  | 'TitleCloseHeader'
  | 'SearchHeader'
  | 'TitleHeader'
  | 'TitleSearch'

/** The look of `TitleBackHeader`: white with a shadow (the default), white without one, or blue. */
export type HeaderLook = 'shadow' | 'plain' | 'blue'

/** What a route shows. Its key in the tables below is its constant in `name`. */
export interface Route {
  /** What the route is called while the app runs, if not its constant in lower case. */
  value?: string
  screen: string
  header?: HeaderKind
  headerLook?: HeaderLook
  /** The edge swipe goes back unless the route or the kind of its header says no. */
  backSwipe?: false
}

type Routes = Record<Uppercase<string>, Route>

/** Screens that show alone, without the tabs. Once another one has opened, "back" doesn't lead to them. */
export const topLevel = {
  SPLASHSCREEN: { screen: 'SplashScreen' },
  ONBOARDING: { screen: 'Onboarding' },
  MOOD: { screen: 'Mood' },
  ACTIVE_LOCATION: { screen: 'ActiveLocation' },
} as const satisfies Routes

/** Drawn over the screen below, which shows through where they are transparent. */
export const modals = {
  MODAL_CHOOSE_DAYS: { value: 'modal_choose_day', screen: 'ModalChooseDays' },
  MODAL_CHOOSE_TIMES: { screen: 'ModalChooseTimes' },
  MODAL_LEARN_MORE_CHSE: { screen: 'ModalCHSE' },
  MODAL_LEARN_MORE_LIVE_MOMENT: { screen: 'ModalLiveMoment' },
  MODAL_LEARN_MORE_CROWD_INFO: { screen: 'ModalCrowdInfo' },
  MODAL_GUIDE_SUIT: { screen: 'ModalGuideSuit' },
  SUCCESS_WITHDRAW: { screen: 'SuccessWithdraw' },
  FAILED_WITHDRAW: { screen: 'FailedWithdraw' },
  MODAL_BANNER_EXPERIENCE: { screen: 'ModalBannerExperience' },
  MODAL_REFERRAL_VOUCHER_REGIS: { screen: 'ModalReferralVoucherRegis' },
} as const satisfies Routes

/** The main tabs, in their order. */
export const tabs = {
  HOME: { screen: 'NewHome' },
  DESTINATION: { screen: 'Destination', header: 'TitleSearch' },
  MYTICKET_DASHBOARD: { screen: 'MyTicketDashboard', header: 'TitleHeader' },
  WISHLIST_NEW: { screen: 'WishlistNew', header: 'TitleHeader' },
  MYPROFILE: { screen: 'Profile' },
} as const satisfies Routes

/** Opened above the tabs. */
export const cards = {
  NOTIFICATION: { screen: 'Notification', header: 'TitleBackHeader' },
  PERSONAL_INFO: { screen: 'PersonalInfo', header: 'TitleBackHeader' },
  REGISTER_STEP_2: { screen: 'StepPhoneNumber', header: 'TitleBackHeader', headerLook: 'plain' },
  REGISTER_STEP_3: { screen: 'StepOTP', header: 'TitleBackHeader', headerLook: 'plain' },
  FORGOT_PASSWORD_STEP_1: { screen: 'StepPhoneNumber', header: 'TitleBackHeader', headerLook: 'plain' },
  FORGOT_PASSWORD_STEP_2: { screen: 'StepOTP', header: 'TitleBackHeader', headerLook: 'plain' },
  FORGOT_PASSWORD_STEP_3: { screen: 'StepNewPassword', header: 'TitleBackHeader', headerLook: 'plain' },
  LIST_HIDDEN_GEM: { screen: 'ListHiddenGem', header: 'TitleBackHeader' },
  REVIEW_IMAGE_LIST: { screen: 'ReviewImageList', header: 'TitleBackHeader', headerLook: 'plain' },
  REVIEW_IMAGE: { screen: 'ReviewImage', header: 'TitleBackHeader' },
  ALL_REVIEW: { screen: 'AllReview', header: 'TitleBackHeader' },
  REVIEW_FILTER: { screen: 'ReviewFilter', header: 'TitleBackHeader' },
  FILTER_SEARCH: { screen: 'FilterSearch', header: 'TitleBackHeader' },
  PROFILE_CONTRIBUTION: { screen: 'ProfileContribution', header: 'TitleBackHeader', headerLook: 'plain' },
  PROFILE_PHOTO_COLLECTION: { screen: 'ProfilePhotoCollection', header: 'TitleBackHeader' },
  PROFILE_BADGE: { screen: 'ProfileBadge', header: 'TitleBackHeader' },
  PROFILE_SECURITY: { screen: 'ProfileSecurity', header: 'TitleBackHeader' },
  PROFILE_NOTIFICATION: { screen: 'ProfileNotification', header: 'TitleBackHeader' },
  PROFILE_LANGUAGES: { screen: 'ProfileLanguages', header: 'TitleBackHeader' },
  UPDATE_PHONE_STEP_I: { screen: 'StepOTP', header: 'TitleBackHeader', headerLook: 'plain' },
  UPDATE_PHONE_STEP_II: { screen: 'StepPhoneNumber', header: 'TitleBackHeader', headerLook: 'plain' },
  UPDATE_PHONE_STEP_III: { screen: 'StepOTP', header: 'TitleBackHeader', headerLook: 'plain' },
  TNC: { value: 'terms_conditions', screen: 'Tnc', header: 'TitleBackHeader' },
  PRIVACYPOLICY: { value: 'privacy_policy', screen: 'PrivacyPolicy', header: 'TitleBackHeader' },
  ONBOARDING_BUSINESS: { screen: 'OnBoardingBusiness', header: 'TitleBackHeader', headerLook: 'plain' },
  LIST_EXPERIENCE: { screen: 'ListExperience', header: 'TitleBackHeader' },
  CHOOSE_TYPE_EXPERIENCE: { screen: 'ChooseTypeExperience', header: 'TitleBackHeader' },
  CHOOSE_THEME_EXPERIENCE: { screen: 'ThemeExperience', header: 'TitleBackHeader' },
  CHOOSE_DETAIL_THEME_EXPERIENCE: { screen: 'SubCategoryExperience', header: 'TitleBackHeader' },
  WYSIWYG_EXPERIENCE: { screen: 'WYSIWYG', header: 'TitleBackHeader' },
  BOOKING_SLOT_EXPERIENCE: { screen: 'BookingSlot', header: 'TitleBackHeader' },
  PRICE_EXPERIENCE: { screen: 'PriceExperience', header: 'TitleBackHeader' },
  TNC_EXPERIENCE: { screen: 'OtherTnC', header: 'TitleBackHeader' },
  SUMMARY_EXPERIENCE: { screen: 'SummaryExperience', header: 'TitleBackHeader' },
  OTP_EXPERIENCE: { screen: 'OTPExperience', header: 'TitleBackHeader' },
  DETAIL_EXPERIENCE: { screen: 'WYSIWYG', header: 'TitleBackHeader' },
  ONBOARDING_PERSONAL_BUSINESS: {
    screen: 'OnboardingPersonalBusiness',
    header: 'TitleBackHeader',
    headerLook: 'blue',
  },
  PERSONAL_BUSINESS_ACCOUNT_STEP_1: {
    screen: 'PersonalBusinessStep1',
    header: 'TitleBackHeader',
    headerLook: 'blue',
  },
  PERSONAL_BUSINESS_ACCOUNT_STEP_2: {
    screen: 'PersonalBusinessStep2',
    header: 'TitleBackHeader',
    headerLook: 'blue',
  },
  PERSONAL_BUSINESS_ACCOUNT_STEP_3: {
    screen: 'PersonalBusinessStep3',
    header: 'TitleBackHeader',
    headerLook: 'blue',
  },
  BUSINESS_SETTING: { screen: 'BusinessSetting', header: 'TitleBackHeader' },
  EDIT_OWNER_DATA: { screen: 'EditOwnerData', header: 'TitleBackHeader' },
  BANK_ACCOUNT_SETTING: { screen: 'BankAccountSetting', header: 'TitleBackHeader' },
  EDIT_BANK_ACCOUNT: { screen: 'EditBankAccount', header: 'TitleBackHeader' },
  EDIT_BUSINESS_INFORMATION: { screen: 'EditBusinessInformation', header: 'TitleBackHeader' },
  SET_CLOSING_TIME: { screen: 'SetClosingTime', header: 'TitleBackHeader' },
  WITHDRAW_BANK_LIST: { screen: 'WithdrawBankList', header: 'TitleBackHeader' },
  ADD_NEW_BANK_ACCOUNT: { screen: 'AddNewBankAccount', header: 'TitleBackHeader' },
  WITHDRAW_BALANCE: { screen: 'WithdrawBalance', header: 'TitleBackHeader' },
  COMPLAINT_LIST: { screen: 'ComplaintList', header: 'TitleBackHeader' },
  CREATE_COMPLAINT: { screen: 'CreateComplaint', header: 'TitleBackHeader' },
  COMPLAINT_STATUS: { screen: 'ComplaintStatus', header: 'TitleBackHeader' },
  COMPLAINT_EXPERIENCE: { screen: 'ComplaintExperience', header: 'TitleBackHeader' },
  REVIEW_EXPERIENCE: { screen: 'ReviewExperience', header: 'TitleBackHeader', headerLook: 'blue' },
  GOOGLE_SIGN_IN: { screen: 'GoogleSignin', header: 'TitleBackHeader' },
  WRITE_REVIEW: {
    value: 'write_a_review',
    screen: 'WriteReview',
    header: 'TitleBackHeader',
    backSwipe: false,
  },
  RATING: { screen: 'Rating', header: 'TitleBackHeader', backSwipe: false },
  REQUEST_LIVE_MOMENT: { screen: 'RequestLiveMoment', header: 'TitleBackHeader' },
  INSIDER_TIPS: { screen: 'InsiderTips', header: 'TitleBackHeader' },
  CREATE_TIPS: { screen: 'CreateTips', header: 'TitleBackHeader' },
  REQUEST_LIVE_MOMENT_RATING: { screen: 'LiveMomentRating', header: 'TitleBackHeader' },
  MANAGE_BUSINESS: { screen: 'ManageBusiness', header: 'TitleBackHeader', headerLook: 'blue' },
  EXPERIENCE_STATISTIC: { screen: 'ExperienceStatistic', header: 'TitleBackHeader', headerLook: 'blue' },
  ORDER_LIST: { screen: 'OrderList', header: 'TitleBackHeader', headerLook: 'plain' },
  EXPERIENCE_DETAIL: { screen: 'ExperienceDetail', header: 'TitleBackHeader' },
  ORDER_DETAIL: { screen: 'OrderDetail', header: 'TitleBackHeader' },
  COMPLAINT_DETAIL: { screen: 'ComplaintDetail', header: 'TitleBackHeader' },
  ORDER_CONFIRMATION: { screen: 'OrderConfirmation', header: 'TitleBackHeader' },
  PAYMENT_METHOD: { screen: 'PaymentMethod', header: 'TitleBackHeader' },
  EDIT_CUSTOMER_DATA: { screen: 'EditCustomerData', header: 'TitleBackHeader' },
  ALL_REVIEW_EXPERIENCE: { screen: 'AllReviewExperience', header: 'TitleBackHeader' },
  LIST_BOOKING_EXPERIENCE: { screen: 'ListBookingExperience', header: 'TitleBackHeader' },
  DETAIL_REVIEW_EXPERIENCE: { screen: 'ReviewDetailExperience', header: 'TitleBackHeader' },
  FILTER_SEARCH_EXPERIENCE: { screen: 'SearchFilterExperience', header: 'TitleBackHeader' },
  AGENDA: { screen: 'Agenda', header: 'TitleBackHeader', headerLook: 'plain' },
  MANAGE_URL: { screen: 'ManageUrls', header: 'TitleBackHeader' },
  BROADCAST_STEP_1: { screen: 'BroadcastStep1', header: 'TitleBackHeader' },
  BROADCAST_STEP_2: { screen: 'BroadcastStep2', header: 'TitleBackHeader' },
  MYTICKET_DASHBOARD: { screen: 'MyTicketDashboard', header: 'TitleBackHeader' },
  MYTICKET_LIST: { screen: 'MyTicketList', header: 'TitleBackHeader', headerLook: 'plain' },
  TICKET_DETAIL: { screen: 'TicketDetail', header: 'TitleBackHeader' },
  BALANCE_HISTORY: { screen: 'BalanceHistory', header: 'TitleBackHeader', headerLook: 'blue' },
  BALANCE_HISTORY_DETAIL: { screen: 'BalanceHistoryDetail', header: 'TitleBackHeader', headerLook: 'plain' },
  BROADCAST_TICKET_LIST: { screen: 'BroadCastTicketList', header: 'TitleBackHeader' },
  BROADCAST_TICKET_DETAIL: { screen: 'BroadCastTicketDetail', header: 'TitleBackHeader' },
  MENU_EXPERIENCE: { screen: 'MenuExperience', header: 'TitleBackHeader' },
  STEP_VALIDATION_PASSWORD: {
    screen: 'StepValidationPassword',
    header: 'TitleBackHeader',
    headerLook: 'plain',
  },
  LIST_REVIEW_EXPERIENCE: { screen: 'ListReviewExperience', header: 'TitleBackHeader' },
  BROADCAST_DETAIL: { screen: 'BroadcastDetail', header: 'TitleBackHeader' },
  OTP_CONFIRM_BOOKING: { screen: 'StepOTP', header: 'TitleBackHeader', headerLook: 'plain' },
  OTP_WITHDRAW: { screen: 'OTPWithdraw', header: 'TitleBackHeader' },
  TNC_WEB_EXPERIENCE: { screen: 'TncExperience', header: 'TitleBackHeader' },
  COMPLAINT_CONTACT_HELP: { screen: 'ComplaintContactHelp', header: 'TitleBackHeader' },
  LIST_BROADCAST: { screen: 'ListBroadcast', header: 'TitleBackHeader' },
  DETAIL_BROADCAST: { screen: 'DetailBroadcast', header: 'TitleBackHeader' },
  ORDER_COMPLAINT: { screen: 'OrderComplaint', header: 'TitleBackHeader', headerLook: 'plain' },
  OTP_EMAIL_VERIFICATION: { screen: 'StepOTPEmailVerification', header: 'TitleBackHeader' },
  CHANGE_SLOT_PRICE: { screen: 'ChangePrice', header: 'TitleBackHeader' },
  HELP_SERVICE: { screen: 'HelpService', header: 'TitleBackHeader' },
  SET_PRICE: { screen: 'SetPrice', header: 'TitleBackHeader' },
  INVITE_FRIENDS: { screen: 'InviteFriends', header: 'TitleBackHeader', headerLook: 'blue' },
  PROCEDURE_REFERRAL: { screen: 'ProcedureReferral', header: 'TitleBackHeader' },
  COMPLAINT_IMAGE: { screen: 'ComplaintImage', header: 'TitleBackHeader' },
  OTP_BUSINESS_MERCHANT: { screen: 'OTPBusinessMerchant', header: 'TitleBackHeader', headerLook: 'plain' },
  CHANGE_BUSINESS_PHONE_NUMBER: {
    screen: 'ChangeBusinessPhoneNumber',
    header: 'TitleBackHeader',
    headerLook: 'plain',
  },
  MERCHANT_DETAIL: { screen: 'MerchantDetail', header: 'TitleBackHeader' },
  MERCHANT_EXPERIENCE_FILTER: { screen: 'MerchantExperienceFilter', header: 'TitleBackHeader' },
  IMAGE_DETAIL: { screen: 'ImageDetail', header: 'TitleBackHeader', headerLook: 'plain' },
  RATING_AND_REVIEW_MERCHANT: { screen: 'RatingAndReviewMerchant', header: 'TitleBackHeader' },
  MERCHANT_EXPERIENCE: { screen: 'MerchantExperience', header: 'TitleBackHeader' },
  PROMO_LIST_MERCHANT: { screen: 'PromoListMerchant', header: 'TitleBackHeader' },
  DESTINATION_FACILITIES: { screen: 'DestinationFacilities', header: 'TitleBackHeader' },
  TERM_AND_CANCELLATION: { screen: 'TermAndCancellation', header: 'TitleBackHeader' },
  MY_VOUCHER: { screen: 'MyVoucher', header: 'TitleBackHeader' },
  VOUCHER_DETAIL: { screen: 'VoucherDetail', header: 'TitleBackHeader' },
  PROMO_LIST_BOOKING: { screen: 'PromoListBooking', header: 'TitleBackHeader' },
  ALL_CATEGORIES: { screen: 'AllCategories', header: 'TitleBackHeader' },
  EXPLORE_AREA: { screen: 'ExploreArea', header: 'TitleBackHeader' },
  SEARCH_EXPERIENCE_FILTER: { screen: 'SearchExperienceFilter', header: 'TitleBackHeader' },
  CALENDAR_LIST: { screen: 'CalendarList', header: 'TitleBackHeader' },
  OPEN_PDF: { screen: 'OpenPDF', header: 'TitleBackHeader' },
  RESCHEDULE_ORDER_CONFIRMATION: { screen: 'OrderConfirmation', header: 'TitleBackHeader' },
  LIST_SLOT_AGENDA: { screen: 'ListSlotAgenda', header: 'TitleBackHeader' },
  RESCHEDULE_EXPERIENCE: { screen: 'RescheduleExperience', header: 'TitleBackHeader' },
  PROMO_MENU: { screen: 'PromoMenu', header: 'TitleBackHeader' },
  CREATE_PROMO: { screen: 'CreatePromo', header: 'TitleBackHeader' },
  CREATE_VOUCHER: { screen: 'CreateVoucher', header: 'TitleBackHeader' },
  DIRECT_DISCOUNT_LIST: { screen: 'DirectDiscountList', header: 'TitleBackHeader', headerLook: 'plain' },
  DISCOUNT_VOUCHER_LIST: { screen: 'DiscountVoucherList', header: 'TitleBackHeader', headerLook: 'plain' },
  SELECT_DAY_AND_SLOT: { screen: 'SelectDayAndSlot', header: 'TitleBackHeader' },
  SELECT_EXPERIENCE: { screen: 'SelectExperience', header: 'TitleBackHeader' },
  SELECT_PAYMENT_METHOD: { screen: 'SelectPaymentMethod', header: 'TitleBackHeader' },
  SELECT_TICKET: { screen: 'SelectTicket', header: 'TitleBackHeader' },
  SET_DISCOUNT: { screen: 'SetDiscount', header: 'TitleBackHeader' },
  CONTACT_KELVARO_CS: { screen: 'ContactKelvaroCS', header: 'TitleBackHeader' },
  PREVIEW_IMAGE: { screen: 'ComplaintImage', header: 'TitleBackHeader' },
  VIDEO_PLAYER: { screen: 'VideoPlayer', header: 'TitleBackHeader' },
  FAQ: { screen: 'Faq', header: 'TitleBackHeader' },
  DETAIL_SUIT: { screen: 'DetailSuit' },
  LOGIN: { screen: 'Login' },
  REGISTER_STEP_1: { screen: 'RegisterStep1' },
  REGISTER_SUCCESS: { screen: 'StepSuccess', backSwipe: false },
  FORGOT_PASSWORD_SUCCESS: { screen: 'StepSuccess', backSwipe: false },
  SUCCESS_SUIT: { screen: 'SuccessSuit' },
  MOOD: { screen: 'Mood' },
  THIS_OR_THAT: { screen: 'ThisOrThat' },
  STORY_SUIT: { screen: 'StorySuit' },
  UPDATE_PHONE_SUCCESS: { screen: 'StepSuccess', backSwipe: false },
  THANK_YOU_PLACE: { screen: 'ThankYouPlace' },
  THANK_YOU_REVIEW: { screen: 'ThankYouReview' },
  SUCCESS_EXPERIENCE_LIST: { screen: 'SuccessPageExperience' },
  LIST_LIVE_MOMENT: { screen: 'ListLiveMoment' },
  PAYMENT_WEBVIEW: { screen: 'PaymentWebview' },
  SUCCESS_PAYMENT: { screen: 'SuccessPayment' },
  WAITING_PAYMENT: { screen: 'WaitingPayment' },
  DOVUZEZEZ_DETAIL_EXPERIENCE: { screen: 'DovuzezezDetailExperience' },
  FAILED_PAYMENT: { screen: 'FailedPayment' },
  CONTACT_US: { screen: 'ContactUs' },
  GIVE_US_FEEDBACK: { screen: 'GiveUsFeedback' },
  SUCCESS_SUBMIT_SUGGEST_EDIT: { screen: 'SuccessSubmitSuggestEdit' },
  STEP_SUCCESS_REACTIVATE: { screen: 'StepSuccessReactivate', backSwipe: false },
  RATING_AND_REVIEW: { screen: 'RatingReview', header: 'TitleProgressHeader' },
  ADD_PLACE: { screen: 'AddPlace', header: 'TitleProgressHeader' },
  LIST_AMANITIES: { screen: 'ListAmenities', header: 'TitleProgressHeader' },
  SIMILAR_LOCATION: { screen: 'SimilarLocation', header: 'TitleProgressHeader' },
  REVIEW_DETAIL: { screen: 'ReviewDetail', header: 'TitleDetailHeader' },
  DETAIL_INSIDER_TIPS: { screen: 'DetailTips', header: 'TitleDetailHeader' },
  WISHLIST_BY_CITY: { screen: 'WishlistByCity', header: 'TitleDetailHeader' },
  WISHLIST_BY_MY_COLLECTION: { screen: 'WishlistByCollection', header: 'TitleDetailHeader' },
  WISHLIST_BY_MY_COLLECTION_COPY: { screen: 'WishlistByCollection', header: 'TitleDetailHeader' },
  LIST_SUIT: { screen: 'ListSuit', header: 'TitleCloseHeader' },
  LIST_CATEGORY: { screen: 'ListCategory', header: 'TitleCloseHeader' },
  ADD_POPULAR_HOURS: { screen: 'AddPopularHours', header: 'TitleCloseHeader' },
  USER_CONTACT_US: { screen: 'UserContactUs', header: 'TitleCloseHeader' },
  SEARCH: { screen: 'Search', header: 'SearchHeader' },
  ADD_PIN_POINT: { screen: 'AddPinPoint', header: 'SearchHeader' },
  SEARCH_EXPERIENCE: { screen: 'SearchExperience', header: 'SearchHeader' },
  EXPERIENCE_HOME_SEARCH: { screen: 'ExperienceHomeSearch', header: 'SearchHeader' },
  DESTINATION: { screen: 'Home', header: 'SearchHeader' },
} as const satisfies Routes

/** Routes that can't be opened, except for `MAIN`, which opens the tabs. */
const others = {
  MAIN: {},
  BLANK: {},
  OTP_REGISTER: {},
  REGISTER_SELECTED: {},
  NOTIFICATION_DETAIL: {},
  ABOUT_APPS: {},
  HELP: {},
  EMAIL_TOPIC: {},
  WARNING: {},
  UPDATE_PAGE: {},
  CHAT: {},
  CHOOSE_ACCOUNT: { value: 'choose_acount' },
  EXPERIENCE: { screen: 'Experience' },
  DESTINATION_STATISTIC: {},
  STRIKE_PRICE_PROMO_LIST: {},
  CREATE_STRIKE_PRICE_PROMO: {},
  PROMO_CHOOSE_EXPERIENCE: {},
  PROMO_CHOOSE_TICKET: {},
  PROMO_CHOOSE_SLOT: {},
  ARRANGE_TICKET_AND_SLOT: {},
  PROMO_EDIT_SLOT: {},
} as const satisfies Record<Uppercase<string>, Partial<Route>>

const routes = { ...others, ...topLevel, ...modals, ...tabs, ...cards }
type All = typeof routes

/** Every route by its constant: `name.LOGIN` is 'login'. */
export const name = Object.fromEntries(
  Object.entries<Partial<Route>>(routes).map(([key, { value }]) => [key, value ?? key.toLowerCase()]),
) as { readonly [K in keyof All]: All[K] extends { value: infer Value } ? Value : Lowercase<K> }

type RowOf<Table> = Table extends unknown ? Table[keyof Table] : never
type Row = RowOf<typeof topLevel | typeof modals | typeof tabs | typeof cards | typeof others>

/** The screens that `app/screens` must have, and no others. */
export type ScreenName = Extract<Row, { screen: string }>['screen']

/** The constants of `name`. */
export type RouteKey = keyof typeof name
export type RouteName = (typeof name)[RouteKey]

/**
 * The parameters of each route. Screens declare theirs beside their code:
 * `declare module '@/navigation/name' { interface RouteParams { [name.LOGIN]: { … } } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the screens
export interface RouteParams {}

/** Every route also takes a `title` for its header. */
type Given<R extends keyof RouteParams> = RouteParams[R] & { title?: string }

/** What `service.push` and the like take after the route. Parameters can be left out if all are optional. */
export type Opening<R> = R extends keyof RouteParams
  ? {} extends RouteParams[R]
    ? [params?: Given<R>]
    : [params: Given<R>]
  : [params?: { title?: string }]

/** A route with its parameters. */
export type Target = { [R in RouteName]: [route: R, ...Opening<R>] }[RouteName]

/** The props of a screen that declares its parameters. */
export interface ScreenProps<R extends keyof RouteParams> {
  route: { params: {} extends RouteParams[R] ? Given<R> | undefined : Given<R> }
}

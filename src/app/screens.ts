import { SplashScreen } from '../features/core/SplashScreen'
import { lazyScreen } from './lazyScreen'

/**
 * The screens that exist, by the names under which `navigation/places` gives them routes and headers. A route whose
 * screen is missing here is not there yet, and going to it changes nothing.
 */
export const screens = {
  SplashScreen,
  Onboarding: lazyScreen(() => import('../features/authentication/Onboarding')),
  Mood: lazyScreen(() => import('../features/destination/Mood')),
  ThisOrThat: lazyScreen(() => import('../features/destination/ThisOrThat')),
  ActiveLocation: lazyScreen(() => import('../features/destination/ActiveLocation')),
  SuccessSuit: lazyScreen(() => import('../features/destination/SuccessSuit')),
  ListSuit: lazyScreen(() => import('../features/destination/ListSuit')),
  ModalGuideSuit: lazyScreen(() => import('../features/destination/ModalGuideSuit')),
  Destination: lazyScreen(() => import('../features/destination/Destination')),
  Search: lazyScreen(() => import('../features/destination/Search')),
  FilterSearch: lazyScreen(() => import('../features/destination/FilterSearch')),
  DetailSuit: lazyScreen(() => import('../features/destination/DetailSuit')),
  DestinationFacilities: lazyScreen(() => import('../features/destination/DestinationFacilities')),
  SuccessSubmitSuggestEdit: lazyScreen(
    () => import('../features/destination/suggestEdit/SuccessSubmitSuggestEdit'),
  ),
  ModalCHSE: lazyScreen(() => import('../features/destination/explanations/ModalCHSE')),
  ModalCrowdInfo: lazyScreen(() => import('../features/destination/explanations/ModalCrowdInfo')),
  ModalLiveMoment: lazyScreen(() => import('../features/destination/explanations/ModalLiveMoment')),
  ModalChooseDays: lazyScreen(() => import('../features/destination/crowdMeter/ModalChooseDays')),
  ModalChooseTimes: lazyScreen(() => import('../features/destination/crowdMeter/ModalChooseTimes')),
  NewHome: lazyScreen(() => import('../features/experience/NewHome')),
  Login: lazyScreen(() => import('../features/authentication/Login')),
  RegisterStep1: lazyScreen(() => import('../features/authentication/RegisterStep1')),
  StepPhoneNumber: lazyScreen(() => import('../features/authentication/StepPhoneNumber')),
  StepOTP: lazyScreen(() => import('../features/authentication/StepOTP')),
  StepNewPassword: lazyScreen(() => import('../features/authentication/StepNewPassword')),
  StepSuccess: lazyScreen(() => import('../features/authentication/StepSuccess')),
  UserContactUs: lazyScreen(() => import('../features/authentication/UserContactUs')),
  StepSuccessReactivate: lazyScreen(() => import('../features/authentication/StepSuccessReactivate')),
  ModalReferralVoucherRegis: lazyScreen(() => import('../features/authentication/ModalReferralVoucherRegis')),
  DovuzezezDetailExperience: lazyScreen(() => import('../features/experience/DovuzezezDetailExperience')),
  CalendarList: lazyScreen(() => import('../features/experience/CalendarList')),
  ListBookingExperience: lazyScreen(() => import('../features/experience/ListBookingExperience')),
  ExperienceHomeSearch: lazyScreen(() => import('../features/experience/ExperienceHomeSearch')),
  SearchExperienceFilter: lazyScreen(() => import('../features/experience/SearchExperienceFilter')),
  AllCategories: lazyScreen(() => import('../features/experience/AllCategories')),
  ExploreArea: lazyScreen(() => import('../features/experience/ExploreArea')),
  Experience: lazyScreen(() => import('../features/experience/Experience')),
  SearchExperience: lazyScreen(() => import('../features/experience/SearchExperience')),
  SearchFilterExperience: lazyScreen(() => import('../features/experience/SearchFilterExperience')),
  ListReviewExperience: lazyScreen(() => import('../features/experience/reviews/ListReviewExperience')),
  AllReviewExperience: lazyScreen(() => import('../features/experience/reviews/AllReviewExperience')),
  ReviewDetailExperience: lazyScreen(() => import('../features/experience/reviews/ReviewDetailExperience')),
  MerchantDetail: lazyScreen(() => import('../features/experience/organizer/MerchantDetail')),
  MerchantExperience: lazyScreen(() => import('../features/experience/organizer/MerchantExperience')),
  MerchantExperienceFilter: lazyScreen(
    () => import('../features/experience/organizer/MerchantExperienceFilter'),
  ),
  RatingAndReviewMerchant: lazyScreen(
    () => import('../features/experience/organizer/RatingAndReviewMerchant'),
  ),
  ImageDetail: lazyScreen(() => import('../features/experience/organizer/ImageDetail')),
  OpenPDF: lazyScreen(() => import('../features/experience/organizer/OpenPDF')),
  ReviewImageList: lazyScreen(() => import('../features/contribution/ReviewImageList')),
  VideoPlayer: lazyScreen(() => import('../features/contribution/VideoPlayer')),
  WriteReview: lazyScreen(() => import('../features/contribution/WriteReviewStep1')),
  Rating: lazyScreen(() => import('../features/contribution/WriteReviewStep2')),
  OrderConfirmation: lazyScreen(() => import('../features/booking/OrderConfirmation')),
  PaymentMethod: lazyScreen(() => import('../features/booking/PaymentMethod')),
  PaymentWebview: lazyScreen(() => import('../features/booking/PaymentWebview')),
  SuccessPayment: lazyScreen(() => import('../features/booking/SuccessPayment')),
  WaitingPayment: lazyScreen(() => import('../features/booking/WaitingPayment')),
  FailedPayment: lazyScreen(() => import('../features/booking/FailedPayment')),
  EditCustomerData: lazyScreen(() => import('../features/booking/EditCustomerData')),
  StepValidationPassword: lazyScreen(() => import('../features/booking/StepValidationPassword')),
  MyTicketDashboard: lazyScreen(() => import('../features/booking/MyTicketDashboard')),
  MyTicketList: lazyScreen(() => import('../features/booking/MyTicketList')),
  TicketDetail: lazyScreen(() => import('../features/booking/TicketDetail')),
  BroadCastTicketList: lazyScreen(() => import('../features/booking/BroadCastTicketList')),
  BroadCastTicketDetail: lazyScreen(() => import('../features/booking/BroadCastTicketDetail')),
  ReviewExperience: lazyScreen(() => import('../features/booking/ReviewExperience')),
  WishlistNew: lazyScreen(() => import('../features/wishlist/WishlistNew')),
  WishlistByCity: lazyScreen(() => import('../features/wishlist/WishlistByCity')),
  WishlistByCollection: lazyScreen(() => import('../features/wishlist/WishlistByCollection')),
  Profile: lazyScreen(() => import('../features/profile/Profile')),
  GoogleSignin: lazyScreen(() => import('../features/business/GoogleSignin')),
  PersonalInfo: lazyScreen(() => import('../features/profile/PersonalInfo')),
  StepOTPEmailVerification: lazyScreen(() => import('../features/profile/StepOTPEmailVerification')),
  ProfileSecurity: lazyScreen(() => import('../features/profile/ProfileSecurity')),
  ProfileNotification: lazyScreen(() => import('../features/profile/ProfileNotification')),
  ProfileLanguages: lazyScreen(() => import('../features/profile/ProfileLanguages')),
  Tnc: lazyScreen(() => import('../features/profile/WebPage')),
  PrivacyPolicy: lazyScreen(() => import('../features/profile/WebPage')),
  Faq: lazyScreen(() => import('../features/profile/WebPage')),
  ManageBusiness: lazyScreen(() => import('../features/business/ManageBusiness')),
  ExperienceStatistic: lazyScreen(() => import('../features/business/ExperienceStatistic')),
  OrderList: lazyScreen(() => import('../features/business/OrderList')),
  OrderDetail: lazyScreen(() => import('../features/business/OrderDetail')),
  ExperienceDetail: lazyScreen(() => import('../features/business/ExperienceDetail')),
  SetClosingTime: lazyScreen(() => import('../features/business/SetClosingTime')),
}

/** Fetches the code of screens ahead, one after the other. */
export async function preload(...names: (keyof typeof screens)[]) {
  for (const name of names) {
    const screen = screens[name]
    if ('preload' in screen) await screen.preload().catch(() => {})
    // Taps go first.
    await new Promise((done) => setTimeout(done))
  }
}

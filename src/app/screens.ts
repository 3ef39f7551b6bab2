import { SplashScreen } from '../features/core/SplashScreen'
import { lazyScreen } from './lazyScreen'

/**
 * The screens that exist, by the names under which `navigation/places` gives them routes and headers. A route whose
 * screen is missing here is not there yet, and going to it changes nothing.
 */
export const screens = {
  SplashScreen,
  Onboarding: lazyScreen(() => import('../features/authentication/Onboarding')),
  Login: lazyScreen(() => import('../features/authentication/Login')),
  RegisterStep1: lazyScreen(() => import('../features/authentication/RegisterStep1')),
  StepPhoneNumber: lazyScreen(() => import('../features/authentication/StepPhoneNumber')),
  StepOTP: lazyScreen(() => import('../features/authentication/StepOTP')),
  StepNewPassword: lazyScreen(() => import('../features/authentication/StepNewPassword')),
  StepSuccess: lazyScreen(() => import('../features/authentication/StepSuccess')),
  UserContactUs: lazyScreen(() => import('../features/authentication/UserContactUs')),
  StepSuccessReactivate: lazyScreen(() => import('../features/authentication/StepSuccessReactivate')),
  ModalReferralVoucherRegis: lazyScreen(() => import('../features/authentication/ModalReferralVoucherRegis')),
}

/** What people are likely to open next is fetched while they look at the first screen. */
const likely = [screens.Login]

export async function preloadScreens() {
  for (const screen of likely) await screen.preload().catch(() => {})
}

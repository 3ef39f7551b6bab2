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
}

/** Fetches the code of screens ahead, one after the other. */
export async function preload(...names: (keyof typeof screens)[]) {
  for (const name of names) {
    const screen = screens[name]
    if ('preload' in screen) await screen.preload().catch(() => {})
  }
}

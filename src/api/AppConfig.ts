// A web build without an address talks to the server that it came from.
const host = process.env.EXPO_PUBLIC_API_HOST ?? globalThis.location?.origin ?? ''

/**
 * Build settings. What belongs to a deployment comes from its environment; the bundler fills in only names that are
 * written out.
 */
export const AppConfig = {
  API_HOST: host,
  /** The domain of the product's own servers; without it the API server's. Payments lead back there. */
  DOMAIN: process.env.EXPO_PUBLIC_DOMAIN ?? '',
  ENVIRONMENT_NAME: process.env.EXPO_PUBLIC_ENVIRONMENT_NAME ?? 'production',
  TOKEN_CLIENT_NAME: process.env.EXPO_PUBLIC_TOKEN_CLIENT_NAME ?? 'jmmhemjispltt',
  TOKEN_CLIENT_SECRET: process.env.EXPO_PUBLIC_TOKEN_CLIENT_SECRET ?? '',
  SECRET_KEY: process.env.EXPO_PUBLIC_SECRET_KEY ?? '',
  CRASH_REPORT_ADDRESS: process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS ?? '',
  ONESIGNAL_APP_ID: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID ?? '',
  WEB_CLIENT_ID_ANDROID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
  WEB_CLIENT_ID_IOS: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
  PLAY_STORE:
    process.env.EXPO_PUBLIC_PLAY_STORE ?? 'https://play.google.com/store/apps/details?id=com.kelvaro.app',
  APP_STORE: process.env.EXPO_PUBLIC_APP_STORE ?? '',
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@kelvaro.example',
  WEBSITE: process.env.EXPO_PUBLIC_WEBSITE ?? 'https://kelvaro.example',
  TNC_EXPERIENCE_EN: process.env.EXPO_PUBLIC_TNC_EXPERIENCE_EN ?? `${host}/api/pages/experiences/en`,
  TNC_EXPERIENCE_ID: process.env.EXPO_PUBLIC_TNC_EXPERIENCE_ID ?? `${host}/api/pages/experiences/id`,
  TNC_APP: '',
  PRIVACY_POLICY: '',
  /** Codes come back with the answer instead of going to a phone, and the code screens fill them in. */
  OTP_ALERT: process.env.EXPO_PUBLIC_OTP_ALERT === 'true',
  DISPLAY_NAME: 'Kelvaro',
  LOGIN_INITIAL_VALUE: '',
  GOOGLE_MAPS_KEYS: '',
  DYNAMIC_LINK_DOMAIN: process.env.EXPO_PUBLIC_LINK_DOMAIN ?? '',
  DYNAMIC_LINK_DOMAIN_URI_PREFIX: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN ?? '',
  DYNAMIC_LINK_ANDROID_PACKAGE_NAME: process.env.EXPO_PUBLIC_APP_ID ?? '',
  DYNAMIC_LINK_IOS_BUNDLE_ID: process.env.EXPO_PUBLIC_APP_ID ?? '',
  DYNAMIC_LINK_IOS_APPSTORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  DYNAMIC_LINK_APP_MIN_VERSION: '26',
}

/** "0" asks for a code that comes back with the answer instead of going to the phone. */
export const isLive = () => (AppConfig.OTP_ALERT ? '0' : '1')

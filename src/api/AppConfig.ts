// A web build without an address talks to the server that it came from.
const host = process.env.EXPO_PUBLIC_API_HOST ?? globalThis.location?.origin ?? ''

/**
 * Settings of a build, mostly from its environment. Each `process.env.NAME` is written out, since the bundler
 * replaces no other form.
 */
export const AppConfig = {
  API_HOST: host,
  /** The domain that payments lead back to; by default that of the API server. */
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
  /** For tests: one-time codes come with the server's response, not by phone, and are filled in. */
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

/** The `is_live` of a request for a one-time code: "0" gets the code in the response, "1" by phone. */
export const isLive = () => (AppConfig.OTP_ALERT ? '0' : '1')

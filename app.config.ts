import type { ExpoConfig } from 'expo/config'
import { version } from './package.json'

const env = process.env
const appId = env.EXPO_PUBLIC_APP_ID ?? 'com.kelvaro.app'
const blue = '#0080C9'
/** The stores accept each build number only once. */
const build = env.BUILD_NUMBER ?? '1'

/** Web addresses that open the app. */
const linkHosts = [env.EXPO_PUBLIC_LINK_DOMAIN, env.EXPO_PUBLIC_SHORT_LINK_DOMAIN]
  .filter((address) => !!address)
  .map((address) => new URL(address!).host)

/** Other apps that this one checks for: the systems only say whether those listed here are installed. */
const otherApps = ['whatsapp', 'gojek', 'grab', 'shopeeid']

const googleIosClient = env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? 'unset.apps.googleusercontent.com'
const googleIosScheme = `com.googleusercontent.apps.${googleIosClient.split('.')[0]}`

/** What the systems show when they ask for a permission. */
const uses = {
  location: 'Kelvaro uses your location to show places and experiences near you.',
  camera: 'Kelvaro uses the camera for the photos and videos that you share.',
  microphone: 'Kelvaro records the sound of the videos that you share.',
  photos: 'Kelvaro opens your photos so that you can choose which to share.',
  saving: 'Kelvaro adds the pictures that you save, such as a QR code, to your photos.',
  tracking: 'This helps us to see which parts of Kelvaro are used and to improve them.',
}
const usesInIndonesian: typeof uses = {
  location: 'Kelvaro memakai lokasimu untuk menampilkan tempat dan experience di dekatmu.',
  camera: 'Kelvaro memakai kamera untuk foto dan video yang kamu bagikan.',
  microphone: 'Kelvaro merekam suara untuk video yang kamu bagikan.',
  photos: 'Kelvaro membuka fotomu supaya kamu bisa memilih mana yang mau dibagikan.',
  saving: 'Kelvaro menambahkan gambar yang kamu simpan, misalnya kode QR, ke fotomu.',
  tracking: 'Ini membantu kami melihat bagian Kelvaro mana yang dipakai, supaya bisa terus diperbaiki.',
}
const questions = ({ location, camera, microphone, photos, saving, tracking }: typeof uses) => ({
  NSLocationWhenInUseUsageDescription: location,
  NSLocationAlwaysAndWhenInUseUsageDescription: location,
  NSLocationAlwaysUsageDescription: location,
  NSCameraUsageDescription: camera,
  NSMicrophoneUsageDescription: microphone,
  NSPhotoLibraryUsageDescription: photos,
  NSPhotoLibraryAddUsageDescription: saving,
  NSUserTrackingUsageDescription: tracking,
})

/** Packages that native code calls by name, so shrinking must not rename them. This one draws PDF files. */
const calledByName = ['io.legere.pdfiumandroid']

const config: ExpoConfig = {
  name: 'Kelvaro',
  slug: 'kelvaro',
  version,
  scheme: 'kelvaro',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: './src/asset/brand/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: './src/asset/brand/favicon.png' },
  // Without this, code that two lazy screens share would be loaded at the start.
  experiments: { chunking: { mode: 'granular' } },
  runtimeVersion: { policy: 'appVersion' },
  updates: { url: env.UPDATES_URL, enabled: !!env.UPDATES_URL, checkAutomatically: 'NEVER' },
  locales: { id: { ios: questions(usesInIndonesian) } },
  android: {
    package: appId,
    versionCode: Number(build),
    adaptiveIcon: {
      foregroundImage: './src/asset/brand/adaptive-icon.png',
      monochromeImage: './src/asset/brand/adaptive-icon-monochrome.png',
      backgroundColor: blue,
    },
    permissions: ['android.permission.CAMERA'],
    blockedPermissions: [
      // Added by `expo-tracking-transparency`, which the app only needs on iOS.
      'com.google.android.gms.permission.AD_ID',
      // Only the developers' menu draws over other apps. Development builds add the permission themselves.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', host }],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  ios: {
    bundleIdentifier: appId,
    buildNumber: build,
    config: { usesNonExemptEncryption: false },
    userInterfaceStyle: 'light',
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      ...questions(uses),
      // Development builds load their code from the local network.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: true },
      UIBackgroundModes: ['remote-notification'],
      LSApplicationQueriesSchemes: otherApps,
    },
  },
  // The app must know this: on Android, a Google map without a key crashes it.
  extra: { hasGoogleMaps: !!env.GOOGLE_MAPS_KEY },
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: false,
          extraProguardRules: calledByName.map((name) => `-keep class ${name}.** { *; }`).join('\n'),
          packagingOptions: { pickFirst: ['**/libc++_shared.so'] },
          manifestQueries: {
            package: ['com.telkom.tracencare'],
            intent: otherApps.map((scheme) => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
    // Android shows only a circle of the picture. At this width the logo fits into it, and is as large as on
    // the app's own splash screen.
    ['expo-splash-screen', { image: './src/asset/brand/splash.png', imageWidth: 256, backgroundColor: blue }],
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: env.GOOGLE_MAPS_KEY, iosGoogleMapsApiKey: env.GOOGLE_MAPS_KEY },
    ],
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleIosScheme }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: uses.location,
        locationAlwaysAndWhenInUsePermission: uses.location,
        locationAlwaysPermission: uses.location,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: uses.tracking }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-apple-authentication',
    '@react-native-community/datetimepicker',
    'expo-video',
    'expo-localization',
    'expo-font',
    'expo-web-browser',
    'expo-updates',
    './scripts/withMessageIcon.js',
  ],
}

// Sends the source maps of a build to the crash reports' service.
if (env.SENTRY_ORG) {
  config.plugins?.push([
    '@sentry/react-native/expo',
    { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT },
  ])
}

if (
  env.NODE_ENV === 'production' &&
  !(env.EXPO_PUBLIC_TNC_EXPERIENCE_EN && env.EXPO_PUBLIC_TNC_EXPERIENCE_ID)
)
  console.warn('Without EXPO_PUBLIC_TNC_EXPERIENCE_EN and _ID, businesses have no terms to read.')

export default config

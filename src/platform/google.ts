import { GoogleSignin } from '@react-native-google-signin/google-signin'
import type { Google } from './types'

const scopes = ['profile', 'email', 'https://www.googleapis.com/auth/calendar']

export const google: Google = {
  configure(webClientId) {
    if (!webClientId) return
    GoogleSignin.configure({
      webClientId,
      iosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
      offlineAccess: true,
      forceCodeForRefreshToken: true,
      scopes,
    })
  },
  isAvailable: () => GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false }).catch(() => false),
  async signIn(signOutFirst) {
    if (signOutFirst) await google.signOut()
    const answer = await GoogleSignin.signIn()
    if (answer.type !== 'success') throw new Error('The sign-in was cancelled')
    const { accessToken } = await GoogleSignin.getTokens()
    return { accessToken, serverAuthCode: answer.data.serverAuthCode ?? '' }
  },
  async signOut() {
    await GoogleSignin.signOut().catch(() => undefined)
  },
}

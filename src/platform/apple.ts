import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication'
import { Platform } from 'react-native'
import type { Apple } from './types'

export const apple: Apple = {
  isAvailable: () => Platform.OS === 'ios',
  async signIn() {
    const { user, identityToken, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    })
    const state = await getCredentialStateAsync(user)
    if (state !== AppleAuthenticationCredentialState.AUTHORIZED || !identityToken) {
      throw new Error('The account did not authorise the app')
    }
    return { identityToken, givenName: fullName?.givenName ?? '', familyName: fullName?.familyName ?? '' }
  },
}

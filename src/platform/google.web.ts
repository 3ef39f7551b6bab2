import { testDevice } from './testing'
import type { Google } from './types'

export const google: Google = {
  configure: () => undefined,
  isAvailable: async () => !!testDevice.google,
  async signIn() {
    if (!testDevice.google) throw new Error('The sign-in was cancelled')
    return testDevice.google
  },
  signOut: async () => undefined,
}

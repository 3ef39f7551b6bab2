import { testDevice } from './testing'
import type { Apple } from './types'

export const apple: Apple = {
  isAvailable: () => testDevice.os === 'ios',
  async signIn() {
    if (!testDevice.apple) throw new Error('The sign-in was cancelled')
    return testDevice.apple
  },
}

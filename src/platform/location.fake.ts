import { testDevice } from './testing'
import type { Location } from './types'

export const location: Location = {
  requestPermission: async () => testDevice.locationPermission,
  isEnabled: async () => true,
  isRefused: async () => testDevice.locationPermission === 'never_ask_again',
  async position() {
    if (!testDevice.position) throw new Error('No position')
    return testDevice.position
  },
}

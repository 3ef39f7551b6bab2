import { toLocale } from './locale'
import { testDevice } from './testing'
import type { Device } from './types'

export const device: Device = {
  get os() {
    return testDevice.os
  },
  model: 'Pixel 9',
  systemVersion: '16',
  version: '1.0.0',
  build: '1',
  uniqueId: async () => 'test-device',
  isTablet: async () => false,
  orientation: () => 'PORTRAIT',
  locale: () => toLocale(testDevice.locale || 'en-US'),
}

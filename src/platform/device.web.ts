import Constants from 'expo-constants'
import { toLocale } from './locale'
import { testDevice } from './testing'
import type { Device } from './types'

export const device: Device = {
  os: testDevice.os,
  model: 'web',
  systemVersion: '',
  version: Constants.expoConfig?.version ?? '',
  build: '1',
  async uniqueId() {
    const id = localStorage.getItem('device.id') ?? crypto.randomUUID()
    localStorage.setItem('device.id', id)
    return id
  },
  isTablet: async () => /iPad|Android(?!.*Mobile)/.test(navigator.userAgent),
  orientation: () => (innerWidth > innerHeight ? 'LANDSCAPE' : 'PORTRAIT'),
  locale: () => toLocale(testDevice.locale || navigator.language),
}

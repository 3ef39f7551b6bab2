import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application'
import { DeviceType, getDeviceTypeAsync, modelId, modelName, osVersion } from 'expo-device'
import { getLocales } from 'expo-localization'
import { Dimensions, Platform } from 'react-native'
import { toLocale } from './locale'
import type { Device } from './types'

const isIos = Platform.OS === 'ios'

export const device: Device = {
  os: isIos ? 'ios' : 'android',
  model: modelId ?? modelName ?? '',
  systemVersion: osVersion ?? '',
  version: nativeApplicationVersion ?? '',
  build: nativeBuildVersion ?? '',
  uniqueId: async () => (isIos ? await getIosIdForVendorAsync() : getAndroidId()) ?? '',
  isTablet: async () => (await getDeviceTypeAsync()) === DeviceType.TABLET,
  orientation() {
    const { width, height } = Dimensions.get('window')
    return width > height ? 'LANDSCAPE' : 'PORTRAIT'
  },
  locale: () => toLocale(getLocales()[0]?.languageTag ?? ''),
}

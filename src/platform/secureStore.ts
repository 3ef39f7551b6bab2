import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store'
import type { SecureStore } from './types'

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key),
  // Can be read while the phone is locked, when a push message may start the app. Left out of backups.
  set: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
  remove: (key) => deleteItemAsync(key),
}

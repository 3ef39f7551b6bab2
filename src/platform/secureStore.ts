import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store'
import type { SecureStore } from './types'

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key),
  // A message can start the app behind a locked screen, which needs the session then. No backup carries it away.
  set: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
  remove: (key) => deleteItemAsync(key),
}

import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import type { SecureStore } from './types'

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key),
  // A message can start the app behind a locked screen: without its session it would ask for another one.
  set: (key, text) => setItemAsync(key, text, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  remove: (key) => deleteItemAsync(key),
}

import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStorage } from './types'

export const storage: KeyValueStorage = {
  async read(keys) {
    const pairs = await AsyncStorage.multiGet(keys)
    return Object.fromEntries(pairs.map(([key, text]) => [key, text ?? undefined]))
  },
  write: (records) => AsyncStorage.multiSet(Object.entries(records)),
}

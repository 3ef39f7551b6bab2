import type { KeyValueStorage } from './types'

export const storage: KeyValueStorage = {
  read: async (key) => localStorage.getItem(key),
  async write(records) {
    for (const [key, text] of Object.entries(records)) localStorage.setItem(key, text)
  },
}

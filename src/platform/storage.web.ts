import type { KeyValueStorage } from './types'

export const storage: KeyValueStorage = {
  read: async (keys) => Object.fromEntries(keys.map((key) => [key, localStorage.getItem(key) ?? undefined])),
  async write(records) {
    for (const [key, text] of Object.entries(records)) localStorage.setItem(key, text)
  },
}

import type { KeyValueStorage } from './types'

const texts = new Map<string, string>()

export const storage: KeyValueStorage = {
  read: async (key) => texts.get(key),
  async write(records) {
    for (const [key, text] of Object.entries(records)) texts.set(key, text)
  },
}

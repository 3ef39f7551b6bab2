import type { SecureStore } from './types'

const texts = new Map<string, string>()

export const secureStore: SecureStore = {
  get: async (key) => texts.get(key) ?? null,
  async set(key, text) {
    texts.set(key, text)
  },
  async remove(key) {
    texts.delete(key)
  },
}

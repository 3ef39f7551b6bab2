import type { SecureStore } from './types'

const nameOf = (key: string) => `secure.${key}`

/** A browser has no secure storage; the web app is for development and tests. */
export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(nameOf(key)),
  set: async (key, text) => localStorage.setItem(nameOf(key), text),
  remove: async (key) => localStorage.removeItem(nameOf(key)),
  watch: (key, changed) =>
    addEventListener('storage', ({ key: written, newValue }) => {
      if (written === nameOf(key) && newValue) changed(newValue)
    }),
}

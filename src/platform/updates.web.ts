import { note, testDevice, updateParts } from './testing'
import type { Updates } from './types'

/** A browser loads the newest version with every visit: only tests offer an update. */
export const updates: Updates = {
  check: async () => testDevice.update.offered,
  download: (onProgress) =>
    new Promise((resolve, reject) => {
      const stop = updateParts.listen((part) => {
        if (part instanceof Error) reject(part)
        else onProgress(part)
        if (part === 1) resolve()
        if (part === 1 || part instanceof Error) stop()
      })
    }),
  async restart() {
    note('restart')
    globalThis.location?.reload()
  },
}

import { note, testDevice } from './testing'
import type { Media } from './types'

const next = (count: number) => {
  const picked = testDevice.picked.splice(0, count)
  if (!picked.length) throw new Error('Nothing was picked')
  return picked
}

export const media: Media = {
  async openCamera(options) {
    note('openCamera', options)
    return next(1)
  },
  async openPicker(options) {
    note('openPicker', options)
    return next(options.multiple ? testDevice.picked.length : 1)
  },
  openDocument: async () => next(1),
  clean: async () => undefined,
}

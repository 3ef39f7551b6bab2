import { note, testDevice } from './testing'
import type { System } from './types'

export const system: System = {
  canOpen: async (url) =>
    /^(https?|mailto|tel):/.test(url) || testDevice.installedApps.includes(url.split(':')[0]!),
  open: async (url) => note('open', url),
  async launch(packageName) {
    if (!testDevice.installedApps.includes(packageName)) throw new Error(`${packageName} is not installed`)
    note('launch', packageName)
  },
  openSettings: async () => note('openSettings'),
  browse: async (url) => note('browse', url),
  async share(text, title) {
    note('share', text, title)
    return true
  },
  copy: async (text) => note('copy', text),
}

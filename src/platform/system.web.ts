import { note, testDevice } from './testing'
import type { System } from './types'

const schemeOf = (url: string) => url.slice(0, url.indexOf(':'))
const isPage = (url: string) => /^https?:/.test(url)
const isHandedOn = (url: string) => /^(mailto|tel):/.test(url)
/** Turns a link to WhatsApp into that of its web page, which opens the app or replaces it. */
const addressOf = (url: string) => url.replace(/^whatsapp:\/\//, 'https://api.whatsapp.com/')

/** Browsers can't tell which apps are installed: tests name them in `testDevice`. */
const canOpen = async (url: string) =>
  isPage(addressOf(url)) || isHandedOn(url) || testDevice.installedApps.includes(schemeOf(url))

export const system: System = {
  canOpen,
  async open(url) {
    if (!(await canOpen(url))) throw Object.assign(new Error(`No app opens ${url}`), { code: 'EUNSPECIFIED' })
    note('open', url)
    if (isPage(addressOf(url))) window.open(addressOf(url), '_blank', 'noopener')
    else if (isHandedOn(url)) window.location.assign(url)
  },
  async launch(packageName) {
    if (!testDevice.installedApps.includes(packageName)) throw new Error(`${packageName} is not installed`)
    note('launch', packageName)
  },
  openSettings: async () => note('openSettings'),
  async browse(url) {
    note('browse', url)
    window.open(url, '_blank', 'noopener')
  },
  async share(text, title) {
    note('share', text, title)
    await navigator.share?.({ text, url: text, title })
    return !!navigator.share
  },
  async copy(text) {
    await navigator.clipboard.writeText(text)
    note('copy', text)
  },
}

import type {
  AppleAccount,
  GoogleAccount,
  OpenedNotification,
  PermissionAnswer,
  Picked,
  Position,
} from './types'

/** Passes events on. Those that are sent before anybody listens are kept until then. */
const channel = <Event>() => {
  const waiting: Event[] = []
  let listener: ((event: Event) => void) | undefined
  return {
    send(event: Event) {
      if (listener) listener(event)
      else waiting.push(event)
    },
    listen(next: (event: Event) => void) {
      listener = next
      waiting.splice(0).forEach(next)
      return () => {
        if (listener === next) listener = undefined
      }
    },
  }
}

export const openedNotifications = channel<OpenedNotification>()
export const openedLinks = channel<string>()
export const updateParts = channel<number | Error>()

function show(visibilityState: 'hidden' | 'visible') {
  if (!globalThis.document) return
  Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState })
  document.dispatchEvent(new Event('visibilitychange'))
}

/**
 * Plays what tests and browsers lack, such as push messages and other apps: tests send events here, and read
 * what the app has sent. In the browser it is `window.device`; members set before the app starts are kept.
 */
export const testDevice = {
  /** Empty for the default: the browser's language, or English in Jest. */
  locale: '',
  os: 'android' as 'ios' | 'android',
  /** Schemes and package names of other apps. */
  installedApps: [] as string[],
  /** An unset account cancels the sign-in. */
  google: undefined as GoogleAccount | undefined,
  apple: undefined as AppleAccount | undefined,
  /** Jest only: journeys set the position and its permission in the browser. */
  position: undefined as Position | undefined,
  locationPermission: 'granted' as PermissionAnswer,
  /** Jest only: the files that the user picks next. If there are none, the user cancels. */
  picked: [] as Picked[],

  push: {
    tags: {} as Record<string, string>,
    open: (additionalData?: object) => openedNotifications.send({ notification: { additionalData } }),
  },
  openLink: openedLinks.send,
  /** Browser only: the user switches to another app, and back. */
  leave: () => show('hidden'),
  comeBack: () => show('visible'),
  update: {
    offered: false,
    /** The app checks for updates whenever it comes to the front. */
    offer() {
      testDevice.update.offered = true
      testDevice.leave()
      testDevice.comeBack()
    },
    /** From 0 to 1, which ends the download. */
    progress: (part: number) => updateParts.send(part),
    fail: () => updateParts.send(new Error('The update could not be downloaded')),
  },

  /** What left the app, newest last: ['share', text, title], ['open', url], ['event', name, properties] … */
  calls: [] as [name: string, ...details: unknown[]][],
}

export const note = (name: string, ...details: unknown[]) => {
  testDevice.calls.push([name, ...details])
  if (testDevice.calls.length > 200) testDevice.calls.shift()
}

type Settings = { [Key in keyof typeof testDevice]?: Partial<(typeof testDevice)[Key]> }

const scope = globalThis as { device?: Settings }
const isSetBefore = scope.device && !('calls' in scope.device)
for (const [name, value] of Object.entries(isSetBefore ? scope.device! : {})) {
  const member = testDevice[name as keyof typeof testDevice]
  const isGroup = typeof member === 'object' && !Array.isArray(member)
  Object.assign(testDevice, { [name]: isGroup ? Object.assign(member, value) : value })
}
scope.device = testDevice

import type {
  AppleAccount,
  GoogleAccount,
  OpenedNotification,
  PermissionAnswer,
  Picked,
  Position,
} from './types'

/** Keeps what arrives before somebody listens. */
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
 * The outside world as tests and journeys play it: what no browser has (push, updates, other apps, accounts) is
 * delivered and read here. In the browser it is `window.device`; members set before the app starts are kept.
 */
export const testDevice = {
  /** Empty: the device's own. */
  locale: '',
  os: 'android' as 'ios' | 'android',
  /** Schemes and package names of other apps. */
  installedApps: [] as string[],
  /** An unset account cancels the sign-in. */
  google: undefined as GoogleAccount | undefined,
  apple: undefined as AppleAccount | undefined,
  /** Jest only; the browser has its own emulation of these two. */
  position: undefined as Position | undefined,
  locationPermission: 'granted' as PermissionAnswer,
  /** Jest only: what the user takes or picks next; nothing cancels. */
  picked: [] as Picked[],

  push: {
    tags: {} as Record<string, string>,
    open: (additionalData?: object) => openedNotifications.send({ notification: { additionalData } }),
  },
  openLink: openedLinks.send,
  /** The user turns to another app, and back. Browser only. */
  leave: () => show('hidden'),
  comeBack: () => show('visible'),
  update: {
    offered: false,
    /** The app looks for it when it starts and when it comes back to the front. */
    offer() {
      testDevice.update.offered = true
      testDevice.leave()
      testDevice.comeBack()
    },
    /** 1 ends the download. */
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

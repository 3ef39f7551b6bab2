/**
 * Stand-in phones: they run the JavaScript of the Android and the iOS app, as devices get it, in a bare
 * engine with stand-ins for everything native. A test also fails on an uncaught error, a warning, or a call
 * of a native function that the packages don't have on that system.
 *
 * A new test is one call of `phoneTest` in a `*.test.ts` here, and runs on both systems:
 *
 *     phoneTest('a photo is sent with the review', { as: 'ayu' }, async (phone) => {
 *       // What the camera or the gallery gives next.
 *       phone.puts('/photos/bali.webp', 'sandbox/files/places/bali-beach.webp')
 *       await phone.press('Add Photo')
 *       await phone.see('Thank you')
 *       await requests('review/create', 1)
 *     })
 *
 * What the outside world does: `phone.opensMessage({ entity: 'dashboard' })` taps a push message, `phone.opensLink(url)`
 * follows a link, `phone.goes('?status=done')` moves the shown web page on, `phone.sends(/MapView$/, 'topPress',
 * { coordinate })` is any event of a native view. What the app did: `phone.calls` lists every call of a native module
 * ('OneSignal.addTag', 'ReactNativeBlobUtil.actionViewIntent' …), `phone.device.files` holds the downloaded files.
 *
 * What people answer to a dialog of the system: `phone.device.answers.set('RNCDatePicker.open', { … })`.
 *
 * A native function that must answer something gets its line in `modules.ts`, or in `expo.ts` for Expo's packages; all
 * others exist already and answer nothing.
 *
 * Every view lies where the layout engine of phones puts it: `phone.press` scrolls to the view that it names,
 * touches its middle, and fails if something else covers it. With SHOTS=folder each test saves a picture of
 * its last screen; SIZE=360x640 and LETTERS=1.3 change the size of the screen and of the letters. Not
 * covered: the gestures of the gesture handler, and what the systems draw themselves, like maps and pickers.
 */
import assert from 'node:assert/strict'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { after, test } from 'node:test'
import vm from 'node:vm'
import { resetWorld } from '../../sandbox/world.ts'
import { name } from '../../src/navigation/name.ts'
import { serveApp } from '../serve.ts'
import { memoryOf, type Start } from '../world.ts'
import { createEngine } from './engine.ts'
import { installExpo } from './expo.ts'
import { faultsOf } from './faults.ts'
import { createModules } from './modules.ts'
import { bundlePath, nativeWords } from './natives.ts'
import { size } from './size.ts'
import { bring, middleOf, obstacleOf, touchedAt } from './touch.ts'
import type { Device, Platform, View } from './types.ts'
import { createViews } from './views.ts'
import { createWorklets } from './worklets.ts'

export { answerWith, requests } from '../world.ts'

const root = join(import.meta.dirname, '../..')
const app = await serveApp('/nowhere')
after(app.close)

const cached = <T>(make: (platform: Platform) => T) => {
  const made: Partial<Record<Platform, T>> = {}
  return (platform: Platform) => (made[platform] ??= make(platform))
}
const codeOf = cached((platform) => readFileSync(bundlePath(platform), 'utf8'))
const bundleOf = cached((platform) => new vm.Script(codeOf(platform), { filename: `${platform}.js` }))
/** The numbers of two of the app's modules in the bundle, each found by words that only this module has. */
const insideOf = cached((platform) => {
  const code = codeOf(platform)
  const numberOf = (words: string) => Number(code.slice(code.indexOf(words)).match(/\},(\d+),\[/)![1])
  return { navigation: numberOf('getActiveRouteName:'), store: numberOf('.createAppStore)()') }
})
const wordsOf = cached(nativeWords)

const versionOf = (name: string) =>
  JSON.parse(readFileSync(join(root, 'node_modules', name, 'package.json'), 'utf8')).version

/** Native modules that only the other system has; `never` has those of neither, or only of development. */
const absent = {
  ios: /^(IntentAndroid|PermissionsAndroid|ToastAndroid|DialogManagerAndroid|AccessibilityInfo|RNCMaterial\w+|RNCTimePicker|HeadlessJsTaskSupport)$/,
  android:
    /^(LinkingManager|ActionSheetManager|AccessibilityManager|PushNotificationManager|AlertManager|RNCDatePickerIOS)$/,
}
const never =
  /^(Expo.*|EX.*|RedBox|DevLoadingView|DevMenu|DevSettings|Timing|FrameRateLogger|(RNC_)?Async\w+Storage|PlatformLocalStorage|Native\w+ObserverCxx|NativeUnimoduleProxy|RNEdgeToEdge|UIManager)$/

/** Starts the app on a phone. What outlives the app, like its storage, is in `device`. */
function startApp(device: Device, errors: string[]) {
  const { platform } = device
  const fail = (from: string, error: any) =>
    errors.push(`${from}: ${String(error?.stack ?? error?.message ?? error)}`)
  const engine = createEngine(fail)
  const { scope, guard, toEngine, answer, later } = engine
  const calls: [name: string, ...values: any[]][] = []

  const callable = new Map<string, () => Record<string, (...args: unknown[]) => unknown>>()
  const emit = (event: string, ...values: unknown[]) =>
    void guard(event, () => callable.get('RCTDeviceEventEmitter')!().emit!(event, ...values))

  const views = createViews(engine, platform)
  const worklets = createWorklets(engine, views, {
    worklets: versionOf('react-native-worklets'),
    reanimated: versionOf('react-native-reanimated'),
  })
  const modules = {
    ...createModules(engine, views, device, app.address, emit),
    ...worklets,
    /** Gives access to Nitro modules, which are called like the others. */
    NitroModules: {
      install() {
        const version = versionOf('nitro-core')
        const box = (object: object) => ({ unbox: () => object })
        scope.NitroModulesProxy = { version, box, createHybridObject: native }
      },
    },
  }
  const words = wordsOf(platform)
  const made = new Map<string, object>()
  const listeners = new Map<string, (event: unknown) => void>()

  const memberOf = (module: string, member: string) => {
    const known = (modules as Record<string, any>)[module]?.[member]
    if (!known && !words.has(member) && !/^on[A-Z]/.test(member))
      return fail('missing', `${module}.${member}`)
    return (...args: unknown[]) => {
      const name = `${module}.${member}`
      if (typeof args[0] === 'function' && /^on[A-Z]/.test(member)) {
        listeners.set(name, args[0] as (event: unknown) => void)
        return toEngine({ remove: null })
      }
      calls.push([name, ...args])
      const result =
        known && !device.answers.has(name)
          ? guard(name, () => known(...args))
          : answer(device.answers.get(name) ?? null)
      return result instanceof Promise ? scope.Promise.resolve(result) : result
    }
  }
  function native(name: string | symbol) {
    if (typeof name !== 'string' || never.test(name) || absent[platform].test(name)) return null
    const constants = toEngine((modules as Record<string, any>)[name]?.getConstants?.() ?? {})
    if (!made.has(name))
      made.set(
        name,
        new Proxy(
          {},
          {
            get(_, member) {
              if (typeof member !== 'string' || /^(then|__esModule)$/.test(member)) return
              return member === 'getConstants' ? () => constants : memberOf(name, member)
            },
            has: () => true,
          },
        ),
      )
    return made.get(name)
  }

  Object.assign(scope, {
    nativeLoggingHook(text: string, level: number) {
      if (level > 1) fail(level === 2 ? 'warning' : 'error', text)
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, make: () => any) => callable.set(name, make),
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$handleException(error: unknown) {
      fail('exception', error)
      return true
    },
    RN$inExceptionHandler: () => false,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: native,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => native(name) }),
  })
  installExpo(engine, device, (name) => void fail('missing', name))
  const onRejection = (error: unknown) => fail('rejection', error)
  process.on('unhandledRejection', onRejection)
  guard('bundle', () => engine.runScript(bundleOf(platform)))
  guard('start', () => {
    const registry = scope.RN$AppRegistry ?? callable.get('AppRegistry')?.()
    registry.runApplication('main', toEngine({ rootTag: views.root, initialProps: {}, fabric: true }), 1)
  })

  return {
    calls,
    emit: (event: string, value: object) => emit(event, toEngine(value)),
    tell: (name: string, event: object) => listeners.get(name)!(toEngine(event)),
    views,
    /** The exports of a module of the app. */
    inside: (module: keyof ReturnType<typeof insideOf>) => scope.__r(insideOf(platform)[module]),
    later,
    end() {
      engine.end()
      process.off('unhandledRejection', onRejection)
    },
  }
}

const rest = (time: number) => new Promise((done) => setTimeout(done, time))
/** Compares the whole text, in capitals or not. */
const isSame = (said = '', text: string | RegExp) =>
  typeof text === 'string' ? said.toLowerCase() === text.toLowerCase() : text.test(said)

/** A phone that runs the app, with all that a test can do on it. */
export function createPhone(platform: Platform, start: Start) {
  const { slices, secrets } = memoryOf(start)
  const device: Device = {
    platform,
    locale: start.locale ?? 'en-US',
    storage: new Map(Object.entries(slices)),
    secrets: new Map(Object.entries(secrets)),
    files: new Map(),
    requests: new Map(),
    pictures: [],
    answers: new Map(),
  }
  const errors: string[] = []
  let running = startApp(device, errors)

  let pressed = 0
  const texts = () => {
    const { shown, textOf } = running.views
    return shown()
      .filter(({ view }) => /Text$|Paragraph/.test(view) && view !== 'RCTRawText')
      .map(textOf)
  }
  async function until<T>(what: string, check: () => T | undefined | false) {
    for (const end = Date.now() + 20_000; Date.now() < end; await rest(20)) {
      const found = check()
      if (found) return found
    }
    throw new Error(
      `Waited in vain for ${what}. On the screen: ${texts().join(' | ').slice(-800)}\n${errors.join('\n')}`,
    )
  }
  const find = (what: string, check: (view: View) => boolean) =>
    until(what, () => running.views.shown().findLast(check))
  const named = (text: string | RegExp) => (each: View) =>
    isSame(each.props.accessibilityLabel, text) ||
    (each.view === 'RCTText' && isSame(running.views.textOf(each), text)) ||
    (/TextInput/.test(each.view) && isSame(each.props.text, text))

  /** Waits until all requests are answered and nothing moves any more. */
  async function settled() {
    for (let last: unknown, same = 0; same < 7; await rest(40)) {
      const now = running.views.layout()
      same = now === last && !device.requests.size ? same + 1 : 0
      last = now
    }
  }

  return {
    device,
    errors,
    until,
    settled,
    /** Opens a screen by its route, from the home. */
    async go(route: string, params?: object) {
      const { service } = running.inside('navigation')
      service.navigate(name.HOME)
      service.navigate(route, params)
      await settled()
    },
    async dispatch(action: object) {
      running.inside('store').store.dispatch(action)
      await settled()
    },
    /** The faults on the screen that are still there after two seconds. */
    async faults() {
      let found = faultsOf(running.views)
      for (const end = Date.now() + 2000; found.length && Date.now() < end; await rest(100))
        found = faultsOf(running.views)
      return found
    },
    /** Saves a picture of the screen if SHOTS names a folder. */
    async shoot(title: string) {
      const folder = process.env.SHOTS
      if (!folder) return
      const { draw } = await import('./draw.ts')
      mkdirSync(folder, { recursive: true })
      const file = `${platform}-${title.replace(/\W+/g, '-')}.png`
      writeFileSync(join(folder, file), await draw(running.views, device, app.address))
    },
    get calls() {
      return running.calls
    },
    see: (text: string | RegExp) => find(`"${text}"`, named(text)),
    /** Waits until a text or button is enabled, and touches its middle as a finger does. */
    async press(text: string | RegExp) {
      // The app takes a second tap that comes sooner for a double tap, and ignores it.
      await rest(Math.max(0, pressed + 600 - Date.now()))
      const { views } = running
      const isOff = (view: View) => views.pathOf(view).some(({ props }) => props.accessibilityState?.disabled)
      let obstacle: string | undefined
      const found = await until(`"${text}" to press`, () =>
        views.shown().findLast((view) => {
          if (!named(text)(view) || isOff(view)) return false
          bring(views, view)
          obstacle = obstacleOf(views, view)
          return !obstacle
        }),
      ).catch((error) => {
        throw new Error(obstacle ? `"${text}" ${obstacle}` : error.message)
      })
      const { x, y } = middleOf(views, found)
      const target = touchedAt(views, x, y)!
      const { left, top } = views.frameOf(target)
      const touch = {
        ...{ identifier: 0, target: target.tag, timestamp: performance.now(), force: 1 },
        ...{ pageX: x, pageY: y, locationX: x - left, locationY: y - top },
      }
      const event = { ...touch, changedTouches: [touch], targetTouches: [touch] }
      running.views.send(target, 'topTouchStart', { ...event, touches: [touch] })
      await rest(30)
      running.views.send(target, 'topTouchEnd', { ...event, touches: [] })
      pressed = Date.now()
    },
    async type(label: string, text: string) {
      const isField = ({ view, props }: View) =>
        /TextInput/.test(view) && [props.placeholder, props.accessibilityLabel].includes(label)
      const field = await find(`the field "${label}"`, isField)
      const target = field.tag
      running.views.send(field, 'topFocus', { target })
      running.views.send(field, 'topChange', { text, eventCount: 1, target })
      await rest(30)
      const { text: kept, keyboardType } = running.views.shown().find(({ tag }) => tag === target)!.props
      // Android's keyboards write a word again that the app changes while they still suggest others.
      if (platform === 'android' && !keyboardType && kept !== text)
        running.views.send(field, 'topChange', { text: kept + text, eventCount: 2, target })
      running.views.send(field, 'topEndEditing', { text, target })
      running.views.send(field, 'topBlur', { target })
      // With "Prefer Cross-Fade Transitions", iOS reports 0 when the keyboard closes.
      const hidden = { endCoordinates: { screenY: platform === 'ios' ? 0 : size.height } }
      running.emit(platform === 'ios' ? 'keyboardWillChangeFrame' : 'keyboardDidHide', hidden)
    },
    /** Sends any event of a native view: the last one of this type or with this label. */
    async sends(view: string | RegExp, type: string, event: object = {}) {
      running.views.send(
        await find(`${view}`, (each) => isSame(each.view, view) || named(view)(each)),
        type,
        event,
      )
    },
    /** The shown web page moves on to this address. */
    async goes(url: string) {
      const page = await find('a web page', ({ view }) => view === 'RNCWebView')
      const { uri } = page.props.newSource as { uri: string }
      const event = {
        url: new URL(url, uri).href,
        loading: false,
        title: '',
        canGoBack: false,
        canGoForward: false,
        lockIdentifier: 0,
      }
      running.views.send(page, 'topShouldStartLoadWithRequest', { ...event, navigationType: 'other' })
      running.views.send(page, 'topLoadingStart', { ...event, loading: true, navigationType: 'other' })
      running.views.send(page, 'topLoadingFinish', event)
    },
    opensMessage: (additionalData: object) =>
      running.tell('OneSignal.onNotificationClicked', { notification: { additionalData }, result: {} }),
    opensLink: (url: string) => running.emit('url', { url }),
    /** Copies a file of the project to the phone: the camera or the gallery gives it next. */
    puts(path: string, from: string) {
      device.files.set(path, readFileSync(join(root, from)))
      device.pictures.push(path)
    },
    /** The app is killed and started again. */
    async restart() {
      // The app stores its latest changes a moment later.
      await rest(200)
      running.end()
      running = startApp(device, errors)
    },
    end: () => running.end(),
  }
}

export type Phone = ReturnType<typeof createPhone>

/** A test that runs on both systems, each time on a new phone and with fresh data on the server. */
export function phoneTest(title: string, start: Start, steps: (phone: Phone) => Promise<void>) {
  for (const platform of ['android', 'ios'] as const)
    test(`${platform}: ${title}`, { timeout: 120_000 }, async () => {
      resetWorld()
      const phone = createPhone(platform, start)
      try {
        await steps(phone)
        await phone.shoot(title)
      } finally {
        phone.end()
      }
      assert.deepEqual(phone.errors, [])
    })
}

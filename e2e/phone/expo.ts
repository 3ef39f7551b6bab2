import type { Engine } from './engine.ts'
import { type ExpoModule, expoModules } from './natives.ts'
import type { Device } from './types.ts'

/** Expo's base classes, as code that runs inside the engine. */
const classes = `(() => {
  class EventEmitter {
    addListener(name, listener) {
      this._listeners ??= new Map()
      const all = this._listeners.get(name) ?? new Set()
      this._listeners.set(name, all.add(listener))
      return { remove: () => void all.delete(listener) }
    }
    removeListener(name, listener) { this._listeners?.get(name)?.delete(listener) }
    removeAllListeners(name) { this._listeners?.delete(name) }
    emit(name, ...args) { for (const each of [...(this._listeners?.get(name) ?? [])]) each(...args) }
    listenerCount(name) { return this._listeners?.get(name)?.size ?? 0 }
  }
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter {}
  globalThis.expo = { EventEmitter, SharedObject, SharedRef, NativeModule }
})()`

/** Modules that packages look for only to find out whether they exist. */
const optionalModules = /^(ExpoGo|ExpoObserve|NativeModulesProxy|ExpoAppleAuthentication)$/

/** Stand-ins for Expo's native modules: they have what the sources offer on this system, and nothing else. */
export function installExpo(
  { scope, run, toEngine, answer }: Engine,
  device: Device,
  fail: (text: string) => void,
) {
  run(classes)
  const offered = expoModules(device.platform)
  const isIos = device.platform === 'ios'
  const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' }
  const { locale, secrets } = device

  const values: Record<string, object> = {
    ExponentConstants: {
      manifest: JSON.stringify({
        ...{ name: 'Kelvaro', slug: 'kelvaro', version: '1.0.0', scheme: 'kelvaro' },
        extra: { hasGoogleMaps: true },
      }),
      executionEnvironment: 'bare',
      statusBarHeight: 47,
      sessionId: 'x',
      platform: { [device.platform]: {} },
      systemFonts: [],
    },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1', androidId: 'abc' },
    ExpoDevice: {
      modelName: 'Pixel 9',
      modelId: 'iPhone18,1',
      osName: isIos ? 'iOS' : 'Android',
      osVersion: '16',
    },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: true,
      channel: '',
      runtimeVersion: '1.0.0',
      manifestString: '{}',
      checkAutomatically: 'NEVER',
      initialContext: {
        isStartupProcedureRunning: false,
        restartCount: 0,
        sequenceNumber: 0,
        downloadProgress: 0,
      },
    },
    ExpoSecureStore: { AFTER_FIRST_UNLOCK: 0 },
  }
  const functions: Record<string, (...args: any[]) => unknown> = {
    'ExpoLocalization.getLocales': () => [
      {
        languageTag: locale,
        languageCode: locale.slice(0, 2),
        regionCode: locale.slice(3),
        textDirection: 'ltr',
      },
    ],
    'ExpoApplication.getIosIdForVendorAsync': () => '7C0A9F6E-0000-4000-8000-000000000001',
    'ExpoFontLoader.getLoadedFonts': () => [],
    'ExpoSecureStore.getValueWithKeyAsync': (key: string) => secrets.get(key) ?? null,
    'ExpoSecureStore.setValueWithKeyAsync': (text: string, key: string) => void secrets.set(key, text),
    'ExpoSecureStore.deleteValueWithKeyAsync': (key: string) => void secrets.delete(key),
    'ExpoLocation.requestForegroundPermissionsAsync': () => granted,
    'ExpoLocation.getForegroundPermissionsAsync': () => granted,
    'ExpoLocation.hasServicesEnabledAsync': () => true,
    'ExpoLocation.getCurrentPositionAsync': () => ({
      coords: { latitude: -6.2, longitude: 106.8 },
      timestamp: 0,
    }),
    'ExpoDevice.getDeviceTypeAsync': () => 1,
    'ExpoAsset.downloadAsync': (uri: string) => uri,
    'ExpoTrackingTransparency.getPermissionsAsync': () => granted,
    'ExpoTrackingTransparency.requestPermissionsAsync': () => granted,
  }

  const isAsync = ({ text }: ExpoModule, member: string) =>
    !member.endsWith('Sync') &&
    new RegExp(
      `AsyncFunction(<[^>]*>)?\\(\\s*"${member}"|suspend fun ${member}\\(|func ${member}\\([^)]*\\) async`,
    ).test(text)

  /** Whether a missing member sounds like a function: only that is a fault, because values may be missing. */
  const isCalled = ({ text }: ExpoModule, member: string) =>
    /Async$|^(get|set|add|remove|start|stop|open|has)[A-Z]/.test(member) && !text.includes(member)

  function make(name: string) {
    const module = offered[name]!
    const made = new scope.expo.NativeModule()
    for (const value of module.values) made[value] = null
    Object.assign(made, toEngine(values[name] ?? {}))
    for (const member of module.functions)
      made[member] = (...args: unknown[]) => {
        const called = `${name}.${member}`
        const result = device.answers.get(called) ?? functions[called]?.(...args)
        return isAsync(module, member) ? answer(result ?? null) : toEngine(result)
      }
    for (const each of module.classes) {
      made[each] = run(`(class ${each} extends expo.SharedObject {})`)
      for (const member of module.functions) made[each].prototype[member] = made[member]
    }
    return new Proxy(made, {
      get(target, member) {
        if (typeof member === 'string' && !(member in target) && isCalled(module, member))
          fail(`${name}.${member}`)
        return target[member]
      },
    })
  }

  const modules = new Map<string, unknown>()
  scope.expo.modules = new Proxy(
    {},
    {
      get(_, name) {
        if (typeof name !== 'string') return
        if (!offered[name]) return optionalModules.test(name) ? undefined : fail(name)
        if (!modules.has(name)) modules.set(name, make(name))
        return modules.get(name)
      },
      has: (_, name) => name in offered,
      ownKeys: () => Object.keys(offered),
      getOwnPropertyDescriptor: (_, name) =>
        name in offered ? { enumerable: true, configurable: true } : undefined,
    },
  )

  Object.assign(scope.expo, {
    getViewConfig(name: string) {
      const module = offered[name]
      if (!module) return null
      const names = [...module.text.matchAll(/\bProp(?:<[^>]*>)?\(\s*"(\w+)"|"(\w+)" to \w+/g)]
      const events = [...module.functions].filter((each) => /^on[A-Z]/.test(each))
      const props = [...names.map(([, prop, listed]) => prop ?? listed), ...events]
      return toEngine({
        validAttributes: Object.fromEntries(props.map((each) => [each, true])),
        directEventTypes: Object.fromEntries(
          events.map((each) => [`top${each.slice(2)}`, { registrationName: each }]),
        ),
      })
    },
    uuidv4: () => crypto.randomUUID(),
    installOnUIRuntime() {},
    cacheDir: 'file:///cache/',
    documentsDir: 'file:///documents/',
    expoModulesCoreVersion: toEngine({ version: '58.0.0', major: 58, minor: 0, patch: 0 }),
  })
}

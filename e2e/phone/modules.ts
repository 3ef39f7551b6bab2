import { randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createAnimated } from './animated.ts'
import type { Engine } from './engine.ts'
import { createNetwork } from './network.ts'
import { frame, insets, size } from './size.ts'
import type { Device } from './types.ts'
import type { Views } from './views.ts'

type Done = (...values: any[]) => void
export type Modules = Record<string, Record<string, (...args: any[]) => unknown>>

const types: Record<string, string> = { jpg: 'image/jpeg', webp: 'image/webp', mp4: 'video/mp4' }

/** Stand-ins for the native modules of React Native and of packages whose answers the app needs. */
export function createModules(
  engine: Engine,
  views: Views,
  device: Device,
  server: string,
  emit: (event: string, ...values: unknown[]) => void,
): Modules {
  const { scope, toEngine, answer, guard, later, stop } = engine
  const isIos = device.platform === 'ios'
  const network = createNetwork(engine, device, server, emit)

  const storage = {
    multiGet: (keys: string[], done: Done) =>
      later(() => done(null, toEngine(keys.map((key) => [key, device.storage.get(key) ?? null])))),
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, text] of pairs) device.storage.set(key, text)
      later(() => done(null))
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) device.storage.delete(key)
      later(() => done(null))
    },
  }

  const animated = createAnimated(engine, views, emit)

  function nextPicture() {
    const path = device.pictures.shift()
    if (!path) return scope.Promise.reject(new scope.Error('The user cancelled the selection'))
    const mime = types[path.slice(path.lastIndexOf('.') + 1)]
    return answer({
      path: `file://${path}`,
      mime,
      size: device.files.get(path)!.length,
      width: 100,
      height: 100,
    })
  }

  /** Stands in for compressing a photo or film: copies half of its bytes to a new file. */
  function smaller(path: string, ending: string) {
    const copy = `/cache/${randomUUID()}.${ending}`
    const file = device.files.get(path.replace('file://', ''))!
    device.files.set(copy, file.subarray(file.length / 2))
    return answer(`file://${copy}`)
  }

  const links = {
    getInitialURL: () => answer(null),
    canOpenURL: () => answer(true),
    openURL: () => answer(true),
  }
  const reactNativeVersion = { major: 0, minor: 88, patch: 2 }
  const physical = { ...size, width: size.width * 3, height: size.height * 3, densityDpi: 480 }

  return {
    PlatformConstants: {
      getConstants: () =>
        isIos
          ? { osVersion: '19.1', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion }
          : { Version: 36, Release: '16', Model: 'Pixel 9', uiMode: 'normal', reactNativeVersion },
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: isIos
          ? { window: size, screen: size }
          : { windowPhysicalPixels: physical, screenPhysicalPixels: physical, window: size, screen: size },
        isEdgeToEdge: true,
      }),
    },
    SettingsManager: { getConstants: () => ({ settings: {} }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (done: Done) => later(() => done(toEngine({ app_state: 'active' }))),
    },
    StatusBarManager: {
      getConstants: () => ({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      getHeight: (done: Done) => later(() => done(toEngine({ height: insets.top }))),
    },
    I18nManager: { getConstants: () => ({ isRTL: false, localeIdentifier: device.locale }) },
    SourceCode: {
      getConstants: () => ({
        scriptURL: isIos ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle',
      }),
    },
    Appearance: { getColorScheme: () => 'light' },
    LinkingManager: links,
    IntentAndroid: links,
    // Whoever reads a notice presses its last button.
    AlertManager: {
      alertWithArgs: ({ buttons }: { buttons: object[] }, done: Done) =>
        later(() => done(buttons.length - 1)),
    },
    DialogManagerAndroid: {
      getConstants: () => ({ buttonClicked: 'buttonClicked', buttonPositive: -1 }),
      showAlert: (_notice: object, _fail: Done, done: Done) => later(() => done('buttonClicked', -1)),
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: (done: Done) => later(() => done(false)),
      isTouchExplorationEnabled: (done: Done) => later(() => done(false)),
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: (done: Done) => later(() => done(false)),
      getCurrentVoiceOverState: (done: Done) => later(() => done(false)),
    },
    PermissionsAndroid: {
      requestPermission: () => answer('granted'),
      requestMultiplePermissions: (names: string[]) =>
        answer(Object.fromEntries([...names].map((name) => [name, 'granted']))),
      checkPermission: () => answer(true),
    },
    ...network,
    NativeReactNativeFeatureFlagsCxx: featureFlags(),
    NativeMicrotasksCxx: {
      queueMicrotask: (work: () => void) => queueMicrotask(() => guard('microtask', work)),
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        later(() => work({ didTimeout: false, timeRemaining: () => 10 }), 5),
      cancelIdleCallback: stop,
    },
    NativePerformanceCxx: {
      now: () => performance.now(),
      timeOrigin: () => performance.timeOrigin,
      getReactNativeStartupTiming: () => ({}),
      getSimpleMemoryInfo: () => ({}),
      getSupportedPerformanceEntryTypes: () => [],
    },
    NativeDOMCxx: views.dom,
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,

    RNCAsyncStorage: storage,
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame } }) },
    ImageLoader: { getSize: () => answer(isIos ? [3000, 4000] : { width: 3000, height: 4000 }) },
    Compressor: {
      createVideoThumbnail: () => answer({ path: '/cache/still.jpg', width: 1080, height: 1920 }),
      image_compress: (path: string) => smaller(path, 'jpg'),
      async compress(path: string, _options: object, onProgress: (part: number) => void) {
        guard('progress', () => onProgress(0.5))
        return smaller(path, 'mp4')
      },
    },
    RNCImageCropPicker: {
      openCamera: nextPicture,
      openPicker: nextPicture,
      cleanSingle: (path: string) => answer(device.files.delete(path.replace('file://', ''))),
    },
    ReactNativeBlobUtil: {
      getConstants: () => ({ DocumentDir: '/documents', DownloadDir: '/downloads', CacheDir: '/cache' }),
      async fetchBlob(
        options: { path?: string },
        task: string,
        method: string,
        url: string,
        headers: object,
        _body: unknown,
        done: Done,
      ) {
        const reply = await fetch(new URL(url, server), { method, headers: { ...headers } })
        const path = options.path ?? `/documents/ReactNativeBlobUtilTmp_${task}`
        device.files.set(path, Buffer.from(await reply.arrayBuffer()))
        later(() => done(null, 'path', path, toEngine({ status: reply.status, headers: {} })))
      },
      exists: (path: string, done: Done) => later(() => done(device.files.has(path), false)),
      mv(from: string, to: string, done: Done) {
        device.files.set(to, device.files.get(from)!)
        device.files.delete(from)
        later(() => done(null, true))
      },
      unlink: (path: string, done: Done) => later(() => done(null, device.files.delete(path))),
      copyToMediaStore: () => answer(''),
      actionViewIntent: () => answer(true),
      presentPreview: () => answer(true),
      presentOptionsMenu: () => answer(true),
    },
  }
}

/** The feature flags with their defaults, read from React Native's native sources. */
function featureFlags() {
  const folder = join(import.meta.dirname, '../../node_modules/react-native/ReactCommon/react/featureflags')
  const text = readFileSync(join(folder, 'ReactNativeFeatureFlagsDefaults.h'), 'utf8')
  const flags = text.matchAll(/(\w+)\(\) override \{\s*return ([\w.]+);/g)
  return Object.fromEntries([...flags].map(([, name, value]) => [name, () => JSON.parse(value!)]))
}

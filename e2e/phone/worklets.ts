import vm from 'node:vm'
import type { Engine } from './engine.ts'
import type { View } from './types.ts'
import type { Views } from './views.ts'

type Side = any
type Worklet = (...args: any[]) => any

class Wrapped {
  open: (side: Side) => any
  kept?: unknown
  constructor(open: (side: Side) => any) {
    this.open = open
  }
}

/**
 * The second JavaScript engine of a phone's app: worklets are copied there and run beside the first engine,
 * for gestures and animations (react-native-worklets and react-native-reanimated). Values that cross over are
 * wrapped, and opened on the other side.
 */
export function createWorklets(
  { scope, guard, later }: Engine,
  views: Views,
  versions: Record<'worklets' | 'reanimated', string>,
) {
  const context = vm.createContext(Object.create(null))
  const ui = vm.runInContext('globalThis', context)
  const owners = new WeakMap<object, Worklet>()

  const open = (value: unknown, side: Side) => (value instanceof Wrapped ? value.open(side) : value)
  const plain = (value?: unknown) => new Wrapped(() => value)
  const wrap = (make: (side: Side) => any) => {
    const opened = new Map<Side, any>()
    return new Wrapped((side) => {
      if (!opened.has(side)) opened.set(side, make(side))
      return opened.get(side)
    })
  }
  const fieldsOf = (value: Record<string, unknown>, side: Side) => {
    const made = new side.Object()
    for (const key of Object.keys(value)) made[key] = open(value[key], side)
    return made
  }
  const listOf = (list: unknown[], side: Side) => side.Array.from(list, (each: unknown) => open(each, side))

  /** Runs a function in one of the engines a moment later, with its arguments opened there. */
  const schedule = (side: Side, work: unknown, args: unknown) =>
    void later(() =>
      guard('worklet', () => (owners.get(work as object) ?? open(work, side))(...(open(args, side) ?? []))),
    )
  const runNow = (work: unknown) =>
    open(
      guard('worklet', () => open(work, ui)()),
      scope,
    )

  const wrapping: Record<string, (...values: any[]) => Wrapped> = {
    createSerializableNull: () => plain(null),
    createSerializableUndefined: () => plain(),
    createSerializableBoolean: plain,
    createSerializableNumber: plain,
    createSerializableString: plain,
    createSerializableBigInt: plain,
    createSerializableHostObject: plain,
    createSerializableArrayBuffer: plain,
    createSerializableImport: () => plain(),
    createSerializableLEGACY: (value) =>
      typeof value !== 'object' || !value
        ? plain(value)
        : wrap((side) => (Array.isArray(value) ? listOf(value, side) : fieldsOf(value, side))),
    createSerializableObject: (value) => wrap((side) => fieldsOf(value, side)),
    createSerializableTurboModuleLike: (value, proto) =>
      wrap((side) => Object.setPrototypeOf(fieldsOf(value, side), proto)),
    createSerializableArray: (list) => wrap((side) => listOf(list, side)),
    createSerializableMap: (keys: unknown[], values: unknown[]) =>
      wrap((side) => new side.Map(keys.map((key, i) => [open(key, side), open(values[i], side)]))),
    createSerializableSet: (values) => wrap((side) => new side.Set(listOf(values, side))),
    createSerializableError: (name, message, stack) =>
      wrap((side) => Object.assign(new side.Error(message), { name, stack })),
    createSerializableRegExp: (pattern, flags) => wrap((side) => new side.RegExp(pattern, flags)),
    createSerializableWorklet: (value) => wrap((side) => side.__valueUnpacker(fieldsOf(value, side))),
    createSerializableNonWorkletFunction: (fun, name) =>
      wrap((side) => {
        if (side === scope) return fun
        const made = side.__remoteFunctionUnpacker(name)
        owners.set(made, fun)
        return made
      }),
  }

  const proxy: Record<string, Worklet> = {
    ...wrapping,
    loadUnpackersWithCode(...codes: string[]) {
      for (let i = 0; i < codes.length; i += 3)
        guard('unpacker', () => vm.runInContext(`(${codes[i]!.replace(/^\(|\)$/g, '')})`, context)())
    },
    createCustomSerializable: (data, type) =>
      wrap((side) => side.__customSerializableUnpacker(open(data, side), type)),
    registerCustomSerializable(determine, pack, unpack, type) {
      ui.__customSerializationRegistry[type] = fieldsOf({ determine, pack, unpack }, ui)
    },
    createShareable(hostId, initial, _now, decorateHost, decorateGuest) {
      let host: unknown
      const made = new Wrapped((side) => {
        if (side !== ui) return scope.__shareableGuestUnpacker(hostId, made, open(decorateGuest, scope))
        host ??= ui.__shareableHostUnpacker(open(initial, ui), open(decorateHost, ui))
        return host
      })
      return made
    },
    createSynchronizable(value, isFixed) {
      const made = new Wrapped((side) =>
        side === scope ? made : side.__synchronizableUnpacker(made, isFixed),
      )
      made.kept = value
      return made
    },
    synchronizableGetDirty: (ref) => open(ref.kept, scope),
    synchronizableGetBlocking: (ref) => open(ref.kept, scope),
    synchronizableSetBlocking(ref, value) {
      ref.kept = value
    },
    synchronizableSetDirty(ref, value) {
      ref.kept = value
    },
    synchronizableLock() {},
    synchronizableUnlock() {},
    scheduleOnUI: (works, args) =>
      void later(() => {
        const given = open(args, ui)
        for (const [i, work] of open(works, ui).entries()) guard('worklet', () => work(...(given?.[i] ?? [])))
      }),
    scheduleOnRuntimeWithId: (_id, work) => schedule(ui, work, undefined),
    scheduleOnRN: (work, args) => schedule(scope, work, args),
    handlePromise: (settle, value) => schedule(scope, settle, [value]),
    runOnUISync: runNow,
    runOnRuntimeSyncWithId: (_id, work) => runNow(work),
    reportFatalErrorOnJS: (message, stack, name) =>
      guard('worklet', () => {
        throw Object.assign(new Error(`${name}: ${message}`), { stack })
      }),
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    isRuntimeAlive: () => true,
    getCurrentThreadId: () => '1',
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  }

  const frames: ((time: number) => void)[] = []
  const drawFrame = () => {
    for (const each of frames.splice(0)) guard('worklet frame', () => each(performance.now()))
  }
  Object.assign(ui, {
    global: ui,
    HermesInternal: { enqueueJob: queueMicrotask },
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    _WORKLET: true,
    __workletsModuleProxy: proxy,
    performance: { now: () => performance.now() },
    _toString: String,
    _log() {},
    __drainMicrotasks() {},
    __nativeRequestAnimationFrame(work: (time: number) => void) {
      if (!frames.length) later(drawFrame, 16)
      frames.push(work)
    },
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      void later(() => ui.__runTimeoutCallback(id), delay),
    ...Object.fromEntries(Object.entries(wrapping).map(([name, make]) => [`_${name}`, make])),
    _createSerializableSynchronizable: (value: unknown) => value,
    _updateProps(operations: { shadowNodeWrapper: View; updates: View['props'] }[]) {
      for (const { shadowNodeWrapper, updates } of operations)
        if (shadowNodeWrapper) views.setNativeProps(shadowNodeWrapper, updates)
    },
    _dispatchCommand() {},
    _measure(view: View) {
      const { x, y, width, height, left, top } = views.frameOf(view)
      return { x, y, width, height, pageX: left, pageY: top }
    },
    _getAnimationTimestamp: () => performance.now(),
    _maybeFlushUIUpdatesQueue() {},
    _notifyAboutProgress() {},
    _notifyAboutEnd() {},
    _setGestureState() {},
    _obtainProp: () => '',
  })

  scope._WORKLETS_VERSION_CPP = versions.worklets
  scope._REANIMATED_VERSION_CPP = versions.reanimated
  let handlers = 0
  const reanimated = {
    registerEventHandler: () => ++handlers,
    getSettledUpdates: () => scope.Array.of(),
    getStaticFeatureFlag: () => false,
  }
  /** Functions that are not known here only tune or watch animations: they do nothing. */
  const patient = (known: Record<string, unknown>) =>
    new Proxy(known, { get: (_, name) => known[name as string] ?? (name === 'then' ? undefined : () => {}) })
  return {
    WorkletsModule: {
      installTurboModule() {
        scope.__workletsModuleProxy = patient(proxy)
        scope.__hasNativeState = (value: unknown) => value instanceof Wrapped
        return true
      },
      start() {},
    },
    ReanimatedModule: {
      installTurboModule() {
        scope.__reanimatedModuleProxy = patient(reanimated)
        return true
      },
    },
  }
}

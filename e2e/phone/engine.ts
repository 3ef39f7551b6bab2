import vm from 'node:vm'

/** What Node's JavaScript engine has, but Hermes, the engine of phones, has not. */
const lacks: Record<string, string[]> = {
  globalThis: [
    'Atomics',
    'SuppressedError',
    'DisposableStack',
    'AsyncDisposableStack',
    'Float16Array',
    'SharedArrayBuffer',
    'WebAssembly',
  ],
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  Symbol: ['species', 'unscopables', 'dispose', 'asyncDispose'],
  RegExp: ['escape'],
  'RegExp.prototype': ['unicodeSets', 'compile'],
  JSON: ['rawJSON', 'isRawJSON'],
  Math: ['f16round'],
  'ArrayBuffer.prototype': ['maxByteLength', 'resizable', 'resize', 'transfer', 'transferToFixedLength'],
  'DataView.prototype': ['getFloat16', 'setFloat16'],
}

export type Engine = ReturnType<typeof createEngine>

/** An engine with nothing but the language, and the timers that a phone's runtime adds. */
export function createEngine(fail: (from: string, error: unknown) => void) {
  const context = vm.createContext(Object.create(null))
  const scope = vm.runInContext('globalThis', context)
  for (const [owner, names] of Object.entries(lacks)) {
    const from = owner === 'globalThis' ? scope : owner.split('.').reduce((at, name) => at?.[name], scope)
    for (const name of names) if (from) Reflect.deleteProperty(from, name)
  }

  const guard = <T>(from: string, work: () => T): T | undefined => {
    try {
      return work()
    } catch (error) {
      fail(from, error)
    }
  }

  const timers = new Map<number, NodeJS.Timeout>()
  let ids = 0
  const timer =
    (start: typeof setTimeout | typeof setInterval) =>
    (work: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
      const id = ++ids
      const run = () => {
        if (start === setTimeout) timers.delete(id)
        guard('timer', () => work(...args))
      }
      timers.set(id, start(run, delay))
      return id
    }
  const stop = (id: number) => {
    clearTimeout(timers.get(id))
    timers.delete(id)
  }
  const later = timer(setTimeout)
  Object.assign(scope, {
    setTimeout: later,
    setInterval: timer(setInterval),
    clearTimeout: stop,
    clearInterval: stop,
    requestAnimationFrame: (work: (time: number) => void) => later(() => work(performance.now()), 16),
    cancelAnimationFrame: stop,
    nativePerformanceNow: () => performance.now(),
    atob,
    btoa,
    TextEncoder,
  })

  /** A copy with the engine's own classes: the app's code asks for them with `instanceof`. */
  const toEngine = (value: unknown) =>
    value === undefined ? undefined : scope.JSON.parse(JSON.stringify(value))
  return {
    scope,
    guard,
    later,
    stop,
    toEngine,
    answer: (value: unknown) => scope.Promise.resolve(toEngine(value)),
    run: (code: string) => vm.runInContext(code, context),
    runScript: (script: vm.Script) => script.runInContext(context),
    end() {
      for (const id of [...timers.keys()]) stop(id)
    },
  }
}

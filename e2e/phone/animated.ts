import type { Engine } from './engine.ts'
import type { Views } from './views.ts'

interface Node {
  config: any
  value: number
  offset: number
  inputs: number[]
  outputs: number[]
  /** The native view that gets this node's values. */
  view?: number
}
type Done = (...values: any[]) => void

const sums: Record<string, (a: number, b: number) => number> = {
  addition: (a, b) => a + b,
  subtraction: (a, b) => a - b,
  multiplication: (a, b) => a * b,
  division: (a, b) => a / b,
}

/**
 * Android gets all operations in one list: each is its number, its position in this table, followed by as
 * many arguments as it needs.
 */
const operations: [name: string, needs: number][] = [
  ['createAnimatedNode', 2],
  ['updateAnimatedNodeConfig', 2],
  ['getValue', 1],
  ['startListeningToAnimatedNodeValue', 1],
  ['stopListeningToAnimatedNodeValue', 1],
  ['connectAnimatedNodes', 2],
  ['disconnectAnimatedNodes', 2],
  ['startAnimatingNode', 3],
  ['stopAnimation', 1],
  ['setAnimatedNodeValue', 2],
  ['setAnimatedNodeOffset', 2],
  ['flattenAnimatedNodeOffset', 1],
  ['extractAnimatedNodeOffset', 1],
  ['connectAnimatedNodeToView', 2],
  ['disconnectAnimatedNodeFromView', 2],
  ['restoreDefaultValues', 1],
  ['dropAnimatedNode', 1],
  ['addAnimatedEventToView', 3],
  ['removeAnimatedEventFromView', 3],
  ['addListener', 1],
  ['removeListener', 1],
]

/**
 * A stand-in for native animations: they jump to their end. What follows a list's scrolling, like a shrinking
 * header, gets its place from how far the list is scrolled.
 */
export function createAnimated(
  { toEngine, later }: Engine,
  views: Views,
  emit: (event: string, ...values: unknown[]) => void,
) {
  const nodes = new Map<number, Node>()
  const events = new Map<string, { path: string[]; value: number }>()

  function valueAt(tag: number): number {
    const node = nodes.get(tag)
    if (!node) return 0
    const { config, value, offset, inputs } = node
    if (config.type === 'value') return value + offset
    if (config.type === 'interpolation') return interpolated(config, valueAt(inputs[0]!))
    const [first = 0, ...others] = [config.input].flat().map(valueAt)
    if (config.type === 'diffclamp') return Math.max(config.min, Math.min(config.max, first))
    if (config.type === 'modulus') return first % config.modulus
    return others.reduce(sums[config.type]!, first)
  }
  function interpolated(
    { inputRange: from, outputRange: to, extrapolateLeft, extrapolateRight }: any,
    at: number,
  ) {
    if (typeof to[0] !== 'number') return to[0]
    const next = from.findIndex((each: number, i: number) => i > 0 && at < each)
    const i = next < 0 ? from.length - 1 : next
    const part = (at - from[i - 1]) / (from[i] - from[i - 1])
    const isKept = (part < 0 && extrapolateLeft === 'clamp') || (part > 1 && extrapolateRight === 'clamp')
    return to[i - 1] + (to[i] - to[i - 1]) * (isKept ? Math.round(Math.min(Math.max(part, 0), 1)) : part)
  }
  /** The props that a node sets on its view, with the styles. */
  function propsOf(tag: number): Record<string, unknown> {
    const { config } = nodes.get(tag)!
    const parts = Object.entries<number>(config.props ?? config.style).map(([key, part]) => {
      const { type, transforms } = nodes.get(part)?.config ?? {}
      if (type === 'style') return propsOf(part)
      if (type === 'color' || type === 'object') return {}
      if (type !== 'transform') return { [key]: valueAt(part) }
      const steps = transforms.map(({ property, nodeTag, value }: any) => ({
        [property]: nodeTag === undefined ? value : valueAt(nodeTag),
      }))
      return { transform: steps }
    })
    return Object.assign({}, ...parts)
  }
  function draw(tag: number) {
    const { view, outputs } = nodes.get(tag) ?? { outputs: [] }
    if (view !== undefined) views.setNativeProps({ tag: view }, propsOf(tag))
    outputs.forEach(draw)
  }
  function change(tag: number, changes: Partial<Node>) {
    const node = nodes.get(tag)
    if (!node) return
    Object.assign(node, changes)
    draw(tag)
  }

  views.listen((view, type, event) => {
    const found = events.get(`${view.tag} ${type.replace('top', 'on')}`)
    if (found) change(found.value, { value: found.path.reduce((at: any, key) => at?.[key], event) ?? 0 })
  })

  const animated: Record<string, (...args: any[]) => unknown> = {
    createAnimatedNode(tag: number, config: any) {
      const { value = 0, offset = 0 } = config
      nodes.set(tag, { config, value, offset, inputs: [], outputs: [] })
    },
    connectAnimatedNodes(from: number, to: number) {
      nodes.get(from)?.outputs.push(to)
      nodes.get(to)?.inputs.push(from)
    },
    disconnectAnimatedNodes(from: number, to: number) {
      const [source, target] = [nodes.get(from), nodes.get(to)]
      if (source) source.outputs = source.outputs.filter((tag) => tag !== to)
      if (target) target.inputs = target.inputs.filter((tag) => tag !== from)
    },
    connectAnimatedNodeToView(tag: number, view: number) {
      const node = nodes.get(tag)
      if (node) node.view = view
      // The nodes that hold the values are connected only after this call.
      later(() => draw(tag))
    },
    disconnectAnimatedNodeFromView: (tag: number) => change(tag, { view: undefined }),
    setAnimatedNodeValue: (tag: number, value: number) => change(tag, { value }),
    setAnimatedNodeOffset: (tag: number, offset: number) => change(tag, { offset }),
    dropAnimatedNode: (tag: number) => nodes.delete(tag),
    addAnimatedEventToView: (view: number, event: string, { nativeEventPath, animatedValueTag }: any) =>
      events.set(`${view} ${event}`, { path: Array.from(nativeEventPath), value: animatedValueTag }),
    removeAnimatedEventFromView: (view: number, event: string) => events.delete(`${view} ${event}`),
    startAnimatingNode(animationId: number, tag: number, config: any, done?: Done) {
      if (config.iterations === -1) return
      const value = config.toValue ?? 0
      later(() => {
        change(tag, { value })
        const end = toEngine({ animationId, finished: true, value, offset: 0 })
        if (done) done(end)
        else emit('onNativeAnimatedModuleAnimationFinished', end)
      }, 50)
    },
    getValue(tag: number, done?: Done) {
      const value = nodes.has(tag) ? valueAt(tag) : 0
      later(() => (done ? done(value) : emit('onNativeAnimatedModuleGetValue', toEngine({ tag, value }))))
    },
    queueAndExecuteBatchedOperations(list: any[]) {
      for (let at = 0; at < list.length; ) {
        const [name, needs] = operations[list[at] - 1]!
        animated[name]?.(...list.slice(at + 1, at + 1 + needs))
        at += needs + 1
      }
    },
  }
  return animated
}

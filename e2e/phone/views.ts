import type { Engine } from './engine.ts'

export const size = { width: 390, height: 844, scale: 3, fontScale: 1 }
export const insets = { top: 47, right: 0, bottom: 34, left: 0 }
export const frame = { x: 0, y: 0, width: size.width, height: size.height }

export interface View {
  tag: number
  view: string
  props: Record<string, any>
  /** React's side of the view, to which events go. */
  handle: unknown
  children: View[]
}

/** The native side of what React draws: keeps the views, tells them where they lie, and delivers events to them. */
export function createViews({ scope, guard, own, later }: Engine) {
  const root = 11
  const roots = new Map<number, { children: View[]; timer?: NodeJS.Timeout }>()
  const byTag = new Map<number, View>()
  const laidOut = new Set<number>()
  let dispatch: (handle: unknown, type: string, event: unknown) => void

  const node = (tag: number, view: string, props: View['props'], handle: unknown, children: View[]): View => {
    // Reanimated knows the objects of native code by their having whatever it asks for.
    const made = { tag, view, props, handle, children, REANIMATED_MAGIC_KEY: true }
    byTag.set(tag, made)
    return made
  }
  const merged = (before: View['props'], changes: View['props']) =>
    Object.fromEntries(Object.entries({ ...before, ...changes }).filter(([, value]) => value !== null))

  const send = (view: View, type: string, event: object = {}) =>
    guard(`event ${type}`, () => dispatch(view.handle, type, own(event)))

  /** Every view is as large as the screen: this phone draws nothing. */
  function appeared(each: View) {
    const { width, height } = frame
    if (each.props.onLayout) send(each, 'topLayout', { layout: frame, target: each.tag })
    if (/ScrollView$/.test(each.view) && each.props.onContentSizeChange)
      send(each, 'topContentSizeChange', { contentSize: { width, height } })
    if (each.view === 'RNCSafeAreaProvider') send(each, 'topInsetsChange', { insets, frame })
    if (/ModalHostView$/.test(each.view)) send(each, 'topShow')
    if (/^RCTImageView$|ExpoImage/.test(each.view)) {
      const url = [each.props.source].flat()[0]?.uri ?? ''
      send(each, 'topLoad', { source: { width: 100, height: 100, url }, cacheType: 'none' })
    }
  }
  function layOut(each: View) {
    const isNew = !laidOut.has(each.tag)
    laidOut.add(each.tag)
    if (isNew) appeared(each)
    each.children.forEach(layOut)
  }

  /** The numbers of the DOM: 2 before, 4 after, with 8 or 16 where one holds the other. */
  function order(a: View, b: View) {
    const way = ({ tag }: View) => {
      const steps = [tag]
      for (let at = parentOf(tag); at; at = parentOf(at.tag)) steps.unshift(at.tag)
      return steps
    }
    const [one, other] = [way(a), way(b)]
    const split = one.findIndex((tag, index) => tag !== other[index])
    if (split < 0) return one.length === other.length ? 0 : 20
    if (split === other.length) return 10
    const siblings = (parentOf(one[split]!)?.children ?? []).map(({ tag }) => tag)
    return siblings.indexOf(one[split]!) < siblings.indexOf(other[split]!) ? 4 : 2
  }
  function* all(list: View[]): Generator<View> {
    for (const each of list) {
      yield each
      yield* all(each.children)
    }
  }
  const parentOf = (tag: number) =>
    [...roots.values()]
      .flatMap(({ children }) => [...all(children)])
      .find(({ children }) => children.some((child) => child.tag === tag))

  const { x, y, width, height } = frame
  const measure = (_: View, done: (...box: number[]) => void) =>
    void later(() => done(x, y, width, height, x, y))
  const measureInWindow = (_: View, done: (...box: number[]) => void) =>
    void later(() => done(x, y, width, height))
  const measureLayout = (_: View, _relative: View, _fail: unknown, done: (...box: number[]) => void) =>
    measure(_, done)
  const getBoundingClientRect = () => scope.Array.of(x, y, width, height)
  const setNativeProps = ({ tag }: View, props: View['props']) => {
    const current = byTag.get(tag)
    if (current) current.props = merged(current.props, props)
  }

  scope.nativeFabricUIManager = {
    createNode: (tag: number, view: string, _root: number, props: View['props'], handle: unknown) =>
      node(tag, view, { ...props }, handle, []),
    cloneNode: (each: View) => node(each.tag, each.view, each.props, each.handle, [...each.children]),
    cloneNodeWithNewChildren: (each: View, set: View[] = []) =>
      node(each.tag, each.view, each.props, each.handle, [...set]),
    cloneNodeWithNewProps: (each: View, props: View['props']) =>
      node(each.tag, each.view, merged(each.props, props), each.handle, [...each.children]),
    cloneNodeWithNewChildrenAndProps: (each: View, set: View[], props: View['props']) =>
      node(each.tag, each.view, merged(each.props, props ?? set), each.handle, props ? [...set] : []),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(tag: number, children: View[]) {
      const drawn = roots.get(tag) ?? { children }
      roots.set(tag, drawn)
      drawn.children = children
      drawn.timer ??= setTimeout(() => {
        drawn.timer = undefined
        drawn.children.forEach(layOut)
      }, 1)
    },
    registerEventHandler: (handler: typeof dispatch) => {
      dispatch = handler
    },
    measure,
    measureInWindow,
    measureLayout,
    getBoundingClientRect,
    setNativeProps,
    configureNextLayoutAnimation: (_: unknown, done?: () => void) => void later(() => done?.()),
    sendAccessibilityEvent() {},
    findShadowNodeByTag_DEPRECATED: (tag: number) => byTag.get(tag),
    dispatchCommand() {},
    findNodeAtPoint: (_: unknown, _x: number, _y: number, done: (found: null) => void) => done(null),
    compareDocumentPosition: order,
    setIsJSResponder() {},
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 1 << 29,
    unstable_getCurrentEventPriority: () => 16,
  }

  const textOf = ({ view, props, children }: View): string =>
    view === 'RCTRawText' ? props.text : children.map(textOf).join('')

  /** React Native's newer way to the same views. */
  const dom = {
    measure,
    measureInWindow,
    measureLayout,
    getBoundingClientRect,
    setNativeProps,
    getParentNode: ({ tag }: View) => parentOf(tag)?.handle ?? null,
    getChildNodes: ({ tag }: View) =>
      scope.Array.from(byTag.get(tag)?.children ?? [], ({ handle }: View) => handle),
    isConnected: () => true,
    getScrollPosition: () => scope.Array.of(0, 0),
    getScrollSize: () => scope.Array.of(width, height),
    getInnerSize: () => scope.Array.of(width, height),
    getTagName: ({ view }: View) => `RN:${view}`,
    linkRootNode: () => null,
    compareDocumentPosition: order,
    getTextContent: ({ tag }: View) => textOf(byTag.get(tag)!),
    getOffset: () => scope.Array.of(null, y, x),
    getBorderWidth: () => scope.Array.of(0, 0, 0, 0),
  }

  function* shown(list: View[]): Generator<View> {
    for (const each of list) {
      if (each.props.display === 'none' || each.props.opacity === 0) continue
      yield each
      if (each.view !== 'RCTText') yield* shown(each.children)
    }
  }
  return {
    root,
    dom,
    textOf,
    send,
    setNativeProps,
    /** What is not hidden, from back to front. */
    shown: () => [...shown(roots.get(root)?.children ?? [])],
  }
}

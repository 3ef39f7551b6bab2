import type { Engine } from './engine.ts'
import { createHosts } from './hosts.ts'
import { type Covered, contentOf, type Frame, isList, type Layout, layOut, type Point } from './layout.ts'
import { frame, insets } from './size.ts'
import type { Platform, View } from './types.ts'

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0, unscrolled: { left: 0, top: 0 } }

/** The native side of what React draws: keeps the views, tells them where they lie, and delivers events to them. */
export function createViews({ scope, guard, toEngine, later }: Engine, platform: Platform) {
  const root = 11
  let tree: View[] = []
  let isTelling = false
  const byTag = new Map<number, View>()
  const parents = new Map<number, View>()
  const moved = createHosts(platform)
  let dispatch: (handle: unknown, type: string, event: unknown) => void

  const scrolled = new Map<number, Point>()
  const covered = new Map<number, Covered>()
  let arranged: Layout | undefined
  const layout = () => (arranged ??= layOut(tree, platform, scrolled, covered))
  const frameOf = (view?: { tag: number }) => (view && layout().frames.get(view.tag)) ?? nowhere

  const node = (tag: number, view: string, props: View['props'], handle: unknown, children: View[]): View => {
    // The worklets take an object for a native one if it has this key.
    const made = { tag, view, props, handle, children, REANIMATED_MAGIC_KEY: true }
    byTag.set(tag, made)
    return made
  }
  const merged = (before: View['props'], changes: View['props']) =>
    Object.fromEntries(Object.entries({ ...before, ...changes }).filter(([, value]) => value !== null))

  const listeners = new Set<(view: View, type: string, event: object) => void>()
  function send(view: View, type: string, event: object = {}) {
    for (const listener of listeners) listener(view, type, event)
    guard(`event ${type}`, () => dispatch(view.handle, type, toEngine(event)))
  }

  /** What React has been told about each view: where it lies, and the picture that it shows. */
  const told = new Map<number, { layout?: string; url?: string }>()
  function tell(view: View) {
    const { x, y, width, height } = frameOf(view)
    const inner = isList(view) ? frameOf(contentOf(view)) : nowhere
    const contentSize = { width: inner.width, height: inner.height }
    const layout = [x, y, width, height, inner.width, inner.height].join()
    const url = /^RCTImageView$|ExpoImage/.test(view.view) ? [view.props.source].flat()[0]?.uri : undefined
    const before = told.get(view.tag)
    told.set(view.tag, { layout, url })
    if (!before && view.view === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', { insets, frame })
    if (!before && /MapView$/.test(view.view)) send(view, 'topMapReady')
    if (url && before?.url !== url)
      send(view, 'topLoad', { source: { width: 100, height: 100, url }, cacheType: 'none' })
    if (before?.layout !== layout) {
      if (isList(view)) send(view, 'topContentSizeChange', { contentSize })
      if (view.props.onLayout) send(view, 'topLayout', { layout: { x, y, width, height }, target: view.tag })
    }
    view.children.forEach(tell)
  }
  function changed() {
    arranged = undefined
    if (isTelling) return
    isTelling = true
    later(() => {
      isTelling = false
      tree.forEach(tell)
    }, 1)
  }

  const pathOf = (view: View): View[] => {
    const parent = parents.get(view.tag)
    return parent ? [...pathOf(parent), view] : [view]
  }
  /** The DOM's `compareDocumentPosition`: 2 before, 4 after, and 8 or 16 more if one view holds the other. */
  function order(a: View, b: View) {
    const [one, other] = [pathOf(a), pathOf(b)]
    const split = one.findIndex(({ tag }, index) => tag !== other[index]?.tag)
    if (split < 0) return one.length === other.length ? 0 : 20
    if (split === other.length) return 10
    const siblings = (parents.get(one[split]!.tag)?.children ?? []).map(({ tag }) => tag)
    return siblings.indexOf(one[split]!.tag) < siblings.indexOf(other[split]!.tag) ? 4 : 2
  }

  const measure = (view: View, done: (...box: number[]) => void) => {
    const { x, y, width, height, left, top } = frameOf(view)
    done(x, y, width, height, left, top)
  }
  const measureInWindow = (view: View, done: (...box: number[]) => void) => {
    const { width, height, left, top } = frameOf(view)
    done(left, top, width, height)
  }
  /** Ignores what has been scrolled or moved, as React Native does. */
  const measureLayout = (view: View, relative: View, _fail: unknown, done: (...box: number[]) => void) => {
    const [{ unscrolled, width, height }, { unscrolled: from }] = [frameOf(view), frameOf(relative)]
    done(unscrolled.left - from.left, unscrolled.top - from.top, width, height)
  }
  const getBoundingClientRect = (view: View) => {
    const { left, top, width, height } = frameOf(view)
    return scope.Array.of(left, top, width, height)
  }
  const setNativeProps = ({ tag }: { tag: number }, props: View['props']) => {
    const view = byTag.get(tag)
    if (!view) return
    view.props = merged(view.props, props)
    changed()
  }

  function scrollBy({ tag }: View, right: number, down: number) {
    const { x, y } = scrolled.get(tag) ?? { x: 0, y: 0 }
    scrollTo({ tag }, x + right, y + down)
  }
  function scrollTo({ tag }: { tag: number }, x: number, y: number) {
    const view = byTag.get(tag)!
    const [{ width, height }, inner] = [frameOf(view), frameOf(contentOf(view))]
    const contentOffset = {
      x: Math.max(0, Math.min(x, inner.width - width)),
      y: Math.max(0, Math.min(y, inner.height - height)),
    }
    scrolled.set(tag, contentOffset)
    changed()
    const event = {
      contentOffset,
      contentSize: { width: inner.width, height: inner.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
    }
    for (const type of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag']) send(view, type, event)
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
    completeRoot(_tag: number, children: View[]) {
      tree = children
      parents.clear()
      const keep = (view: View, parent?: View) => {
        byTag.set(view.tag, view)
        if (parent) parents.set(view.tag, parent)
        for (const child of view.children) keep(child, view)
      }
      for (const view of tree) keep(view)
      const torn = tree.flatMap((view) => moved(view))
      guard('drawing', () => {
        if (torn.length) throw `torn out of the screen and put in again: ${torn.join()}`
      })
      changed()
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
    dispatchCommand(view: View, command: string, args: number[]) {
      if (command === 'scrollTo') scrollTo(view, args[0]!, args[1]!)
      if (command === 'scrollToEnd') scrollTo(view, Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY)
    },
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

  const sizeOf = ({ width, height }: Frame) => scope.Array.of(width, height)
  /** React Native's newer functions for the same views. */
  const dom = {
    measure,
    measureInWindow,
    measureLayout,
    getBoundingClientRect,
    setNativeProps,
    getParentNode: ({ tag }: View) => parents.get(tag)?.handle ?? null,
    getChildNodes: ({ tag }: View) =>
      scope.Array.from(byTag.get(tag)?.children ?? [], ({ handle }: View) => handle),
    isConnected: () => true,
    getScrollPosition: ({ tag }: View) => {
      const { x, y } = scrolled.get(tag) ?? { x: 0, y: 0 }
      return scope.Array.of(x, y)
    },
    getScrollSize: (view: View) => sizeOf(frameOf(contentOf(view) ?? view)),
    getInnerSize: (view: View) => sizeOf(frameOf(view)),
    getTagName: ({ view }: View) => `RN:${view}`,
    linkRootNode: () => null,
    compareDocumentPosition: order,
    getTextContent: ({ tag }: View) => textOf(byTag.get(tag)!),
    getOffset: (view: View) => scope.Array.of(null, frameOf(view).y, frameOf(view).x),
    getBorderWidth: () => scope.Array.of(0, 0, 0, 0),
  }

  function* shown(list: View[]): Generator<View> {
    for (const each of list) {
      if (isHidden(each)) continue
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
    scrollBy,
    frameOf,
    pathOf,
    layout,
    tree: () => tree,
    /** The listener gets every event before React does. */
    listen: (listener: (view: View, type: string, event: object) => void) => void listeners.add(listener),
    /** The views that are not hidden, from back to front. */
    shown: () => [...shown(tree)],
  }
}

export type Views = ReturnType<typeof createViews>

/** Whether a view cannot be seen; `activityState` is 0 for the screens of tabs that are not selected. */
export const isHidden = ({ props }: View) =>
  props.display === 'none' || props.opacity === 0 || props.activityState === 0

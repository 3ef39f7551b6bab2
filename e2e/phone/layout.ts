/** Gives every view its place with Yoga, the layout engine of phones. */
import Yoga, {
  Align,
  BoxSizing,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Justify,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout'
import { type Line, linesOf, type Run } from './letters.ts'
import { insets, size } from './size.ts'
import type { Platform, View } from './types.ts'

export interface Frame {
  /** In its parent. */
  x: number
  y: number
  width: number
  height: number
  /** On the screen, as it is scrolled and moved. */
  left: number
  top: number
  /** On the screen if nothing were scrolled or moved. */
  unscrolled: { left: number; top: number }
}
export interface Layout {
  frames: Map<number, Frame>
  texts: Map<number, { lines: Line[]; left: number; top: number; width: number }>
}
export interface Point {
  x: number
  y: number
}

export const isText = ({ view }: View) => view === 'RCTText'
export const isField = ({ view }: View) => /TextInput/.test(view)
export const isList = ({ view }: View) => /ScrollView$/.test(view)
export const isDrawing = ({ view }: View) => view.startsWith('RNSVG')
/** The view that a list scrolls. On iOS the control for refreshing is another child of the list. */
export const contentOf = ({ children }: View) => children.find(({ view }) => !/Refresh/.test(view))

const config = Yoga.Config.create()
config.setPointScaleFactor(size.scale)
config.setErrata(Errata.All)

const capital = (text: string) => text[0]!.toUpperCase() + text.slice(1)
type Setter = (node: any, value: any) => void
const setters: Record<string, Setter> = {
  aspectRatio: (node, value) => node.setAspectRatio(typeof value === 'string' ? ratio(value) : value),
  gap: (node, value) => node.setGap(2, value),
  rowGap: (node, value) => node.setGap(1, value),
  columnGap: (node, value) => node.setGap(0, value),
}
const ratio = (text: string) => text.split('/').reduce((sum, part, i) => (i ? sum / +part : +part), 1)

for (const key of 'width height minWidth minHeight maxWidth maxHeight flex flexGrow flexShrink flexBasis'.split(
  ' ',
))
  setters[key] = (node, value) => node[`set${capital(key)}`](value)

const choices = {
  ...{ alignItems: Align, alignSelf: Align, alignContent: Align, justifyContent: Justify },
  ...{
    flexDirection: FlexDirection,
    flexWrap: Wrap,
    display: Display,
    overflow: Overflow,
    boxSizing: BoxSizing,
  },
  positionType: PositionType,
}
for (const [key, values] of Object.entries(choices))
  setters[key === 'positionType' ? 'position' : key] = (node, value: string) => {
    const name = value === 'nowrap' ? 'NoWrap' : value.split('-').map(capital).join('')
    node[`set${capital(key)}`](values[name as keyof typeof values])
  }

const edges = { '': Edge.All, Horizontal: Edge.Horizontal, Vertical: Edge.Vertical }
const singleEdges = {
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
}
for (const [name, edge] of Object.entries({ ...edges, ...singleEdges })) {
  setters[`margin${name}`] = (node, value) => node.setMargin(edge, value)
  setters[`padding${name}`] = (node, value) => node.setPadding(edge, value)
  setters[`border${name}Width`] = (node, value) => node.setBorder(edge, value)
}
for (const [name, edge] of Object.entries({ inset: Edge.All, ...singleEdges }))
  setters[name.toLowerCase()] = (node, value) => node.setPosition(edge, value)

/** The sizes that the systems give to fields and switches without sizes of their own. */
const defaults: { [P in Platform]: { field: object; switch: object } } = {
  android: {
    field: { paddingVertical: 10.5, paddingHorizontal: 4 },
    switch: { width: 47, height: 27 },
  },
  ios: { field: {}, switch: { width: 51, height: 31 } },
}
const sides = ['Top', 'Bottom'] as const
export type Covered = Partial<Record<(typeof sides)[number], number>>

const inherited =
  /^(color|font\w+|letterSpacing|lineHeight|text\w+|allowFontScaling|maxFontSizeMultiplier|opacity)$/
const cases: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(?<=^|\s)\S/g, (letter) => letter.toUpperCase()),
}
type Measure = (view: View) => { width: number; height: number }
function runsOf(view: View, measure: Measure, outer: Run['props'] = {}): Run[] {
  const own = Object.entries(view.props).filter(([key]) => inherited.test(key))
  const props = { ...outer, ...Object.fromEntries(own) }
  if (view.view === 'RCTRawText')
    return [{ text: cases[outer.textTransform]?.(view.props.text) ?? String(view.props.text), props: outer }]
  if (!/Text$/.test(view.view)) return [{ text: '\uFFFC', props: outer, inner: { view, ...measure(view) } }]
  return view.children.flatMap((child) => runsOf(child, measure, props))
}
function typedIn({ props, children }: View): Run[] {
  const text = props.text ?? children.map((child) => child.props.text ?? '').join('')
  return [{ text: text || props.placeholder || '', props }]
}

/** The lines of each text. React makes a new view for every change, so the same view keeps its lines. */
const set = new WeakMap<View, { props: View['props']; linesIn(room?: number): Line[] }>()
function textIn(view: View, measure: Measure) {
  const known = set.get(view)
  if (known?.props === view.props) return known
  const runs = isText(view) ? runsOf(view, measure) : typedIn(view)
  if (!runs.length) runs.push({ text: '', props: view.props })
  const lines = new Map<number | undefined, Line[]>()
  const isWrapped = isText(view) || view.props.multiline
  const made = {
    props: view.props,
    linesIn(room?: number) {
      const width = isWrapped ? room : undefined
      if (!lines.has(width)) lines.set(width, linesOf(runs, width))
      return lines.get(width)!
    },
  }
  set.set(view, made)
  return made
}

/** How far `transform` moves a view, with everything in it. */
function shiftOf({ props }: View, { width, height }: { width: number; height: number }): Point {
  const shift = { x: 0, y: 0 }
  const points = (value: string | number, whole: number) =>
    typeof value === 'string' ? (Number.parseFloat(value) / 100) * whole : value
  for (const { translateX = 0, translateY = 0 } of Array.from(props.transform ?? []) as any[]) {
    shift.x += points(translateX, width)
    shift.y += points(translateY, height)
  }
  return shift
}

/**
 * Safe areas get a padding where the system's bars cover them. Only a layout tells where they lie: `covered`
 * keeps how much is covered for the next layout.
 */
export function layOut(
  tree: View[],
  platform: Platform,
  scrolled: Map<number, Point>,
  covered: Map<number, Covered>,
  isAgain = false,
): Layout {
  const layout: Layout = { frames: new Map(), texts: new Map() }
  const { frames, texts } = layout

  function build(view: View): Node {
    const node = Yoga.Node.create(config)
    const isSwitch = /Switch$/.test(view.view)
    const own = isField(view) ? defaults[platform].field : isSwitch ? defaults[platform].switch : {}
    const props: View['props'] = { ...own, ...view.props }
    for (const key in props) setters[key]?.(node, props[key])
    for (const [side, more] of Object.entries(covered.get(view.tag) ?? {}))
      setters[`padding${side}`]!(
        node,
        (props[`padding${side}`] ?? props.paddingVertical ?? props.padding ?? 0) + more,
      )
    if (isText(view) || isField(view)) {
      const { linesIn } = textIn(view, alone)
      node.setMeasureFunc((width, mode, height, heightMode) => {
        const room = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width
        const lines = linesIn(room).slice(0, view.props.numberOfLines || undefined)
        // A text that had to be broken takes all the width that there is.
        const isBroken = lines.slice(0, -1).some(({ runs }) => !runs.at(-1)?.text.endsWith('\n'))
        const most = isBroken ? room : Math.max(...lines.map((line) => line.width))
        const needed = lines.reduce((sum, line) => sum + line.height, 0)
        return {
          width:
            mode === MeasureMode.Exactly ? width : Math.min(room, Math.ceil(most * size.scale) / size.scale),
          // A box of a fixed height cuts what doesn't fit.
          height: heightMode === MeasureMode.Undefined ? needed : Math.min(height, needed),
        }
      })
    } else if (!isDrawing(view)) {
      for (const [i, child] of view.children.entries()) node.insertChild(build(child), i)
    }
    return node
  }

  /** Measures a view inside a text. With `at`, its place in the text, it also stores the view's frames. */
  function alone(view: View, at?: Point) {
    const node = build(view)
    node.calculateLayout(undefined, undefined)
    const { width, height } = node.getComputedLayout()
    if (at) read(node, view, at, at)
    node.freeRecursive()
    return { width, height }
  }

  function read(node: Node, view: View, at: Point, unscrolled: Point) {
    const { left: x, top: y, width, height } = node.getComputedLayout()
    const shift = shiftOf(view, { width, height })
    const [left, top] = [at.x + x + shift.x, at.y + y + shift.y]
    const position = { x: unscrolled.x + x, y: unscrolled.y + y }
    frames.set(view.tag, {
      x,
      y,
      width,
      height,
      left,
      top,
      unscrolled: { left: position.x, top: position.y },
    })
    if (isText(view) || isField(view)) {
      const taken = (edge: Edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge)
      const room = width - taken(Edge.Left) - taken(Edge.Right)
      const text = { left: left + taken(Edge.Left), top: top + taken(Edge.Top), width: room }
      const lines = textIn(view, alone).linesIn(room)
      texts.set(view.tag, { lines, ...text })
      let y = text.top
      for (const line of lines) {
        for (const { x, inner } of line.runs)
          if (inner) alone(inner.view, { x: text.left + x, y: y + line.base - inner.height })
        y += line.height
      }
      return
    }
    if (isDrawing(view)) return
    const { x: right, y: down } = scrolled.get(view.tag) ?? { x: 0, y: 0 }
    for (const [i, child] of view.children.entries())
      read(node.getChild(i), child, { x: left - right, y: top - down }, position)
  }

  const root = Yoga.Node.create(config)
  root.setWidth(size.width)
  root.setHeight(size.height)
  for (const [i, view] of tree.entries()) root.insertChild(build(view), i)
  root.calculateLayout(size.width, size.height)
  for (const [i, view] of tree.entries()) read(root.getChild(i), view, { x: 0, y: 0 }, { x: 0, y: 0 })
  root.freeRecursive()

  let isOld = false
  function keepClear(view: View) {
    if (view.view === 'RNCSafeAreaView') {
      const { top, height } = frames.get(view.tag)!
      const under = { Top: insets.top - top, Bottom: top + height - (size.height - insets.bottom) }
      const { edges = { top: 'additive', bottom: 'additive' } } = view.props
      const before = covered.get(view.tag) ?? {}
      const now: Covered = {}
      for (const side of sides)
        if (under[side] > 0 && edges[side.toLowerCase()] === 'additive')
          now[side] = Math.min(under[side], insets[side === 'Top' ? 'top' : 'bottom'])
      covered.set(view.tag, now)
      isOld ||= sides.some((side) => before[side] !== now[side])
    }
    view.children.forEach(keepClear)
  }
  tree.forEach(keepClear)
  return isOld && !isAgain ? layOut(tree, platform, scrolled, covered, true) : layout
}

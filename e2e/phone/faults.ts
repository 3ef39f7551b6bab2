import { contentOf, type Frame, isField, isList, isText } from './layout.ts'
import type { Line } from './letters.ts'
import { size } from './size.ts'
import { middleOf, obstacleOf } from './touch.ts'
import type { View } from './types.ts'
import { isHidden, type Views } from './views.ts'

/** The systems' own windows: iOS puts them above the sheets, messages and spinners that the app draws. */
const isWindow = ({ view }: View) => /ModalHostView$|^RNSModalScreen$/.test(view)

const roles = /^(button|link|checkbox|radio|switch|tab)$/
const isPressable = ({ props }: View) =>
  props.accessible && roles.test(props.accessibilityRole) && !props.accessibilityState?.disabled

const heightOf = (lines: Line[]) => lines.reduce((sum, { height }) => sum + height, 0)

/** Says what looks wrong on the screen, and what cannot be pressed. */
export function faultsOf(views: Views): string[] {
  const faults = new Set<string>()
  const { texts } = views.layout()

  /** Whether a line breaks inside a word. The last line that may be shown ends in dots instead. */
  const isTorn = (lines: Line[], most = 0) =>
    lines.slice(0, most ? most - 1 : undefined).some((line) => line.isTorn)
  function lookAtText(view: View, isWide: boolean) {
    const text = views.textOf(view).trim()
    const { left, width, height } = views.frameOf(view)
    if (!text) return
    const { lines } = texts.get(view.tag)!
    for (const { inner } of lines.flatMap(({ runs }) => runs)) {
      const raised = inner && views.textOf(inner.view)
      // Phones put the lower edge of a view inside a text on the text's baseline: letters in it stand higher.
      // Browsers align the letters.
      if (raised) faults.add(`"${raised}" stands higher than the text around it`)
    }
    if (width < 1 || height < 1) faults.add(`"${text}" has no room`)
    else if (isCutOff(view)) faults.add(`"${text}" is cut off by the box around it`)
    else if (heightOf(lines.slice(0, view.props.numberOfLines || undefined)) > height + 3)
      faults.add(`"${text}" is cut off by the height of its box`)
    else if (isTorn(lines, view.props.numberOfLines)) faults.add(`"${text}" is torn inside a word`)
    else if (!isWide && left >= 0 && left < size.width && left + width > size.width + 1)
      faults.add(`"${text}" leaves the screen`)
  }
  /** Whether a box around the text hides a part of it. What a list hides can be scrolled to. */
  function isCutOff(view: View) {
    const edges = ({ left, top, width, height }: Frame) => [left, top, -left - width, -top - height]
    const own = edges(views.frameOf(view))
    const around = views.pathOf(view).slice(0, -1)
    return around
      .slice(around.findLastIndex(isList) + 1)
      .filter(({ props }) => props.overflow === 'hidden')
      .map((box) => edges(views.frameOf(box)))
      .some((box) => {
        const isSeen = own.every((edge, i) => edge < -box[(i + 2) % 4]!)
        return isSeen && own.some((edge, i) => edge < box[i]! - 3)
      })
  }
  /** Whether the middle of a view lies inside another one. */
  const isIn = (box: View | undefined, view: View) => {
    const { x, y } = middleOf(views, view)
    const { left, top, width, height } = views.frameOf(box)
    return x > left && x < left + width && y > top && y < top + height
  }
  /** Whether a view fills the screen behind a sheet: it can be pressed anywhere, not only in its middle. */
  function isBackdrop(view: View) {
    const { width, height } = views.frameOf(view)
    return width >= size.width && height >= size.height
  }
  /** Why a view cannot be pressed; nothing if it only has to be scrolled to. */
  function obstacleTo(view: View) {
    const lists = views.pathOf(view).filter(isList)
    const inside = [...lists.slice(1), view]
    if (lists.some((list, i) => !isIn(contentOf(list), inside[i]!))) return 'lies where nobody can scroll'
    if (lists.every((list) => isIn(list, view))) return obstacleOf(views, view)
  }
  const isCovered = (view: View) =>
    views
      .pathOf(view)
      .some(
        ({ props }) =>
          props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants',
      )
  const scrollsAcross = (view: View) =>
    isList(view) && views.frameOf(contentOf(view)).width > views.frameOf(view).width + 1
  function look(view: View, isWide: boolean) {
    if (isHidden(view)) return
    if (isWindow(view)) faults.add(`a window of the system (${view.view}) hides what the app draws above it`)
    // Only the newest screen of a stack can be seen, and none if something covers the stack.
    if (view.view === 'RNSScreenStack') {
      if (!isCovered(view)) look(view.children.at(-1)!, isWide)
      return
    }
    if (isText(view)) return lookAtText(view, isWide)
    const { keyboardType, returnKeyType, accessibilityLabel } = view.props
    // The number pads of iOS have a key that closes them only where one is asked for.
    if (isField(view) && /numeric|pad/.test(keyboardType) && !returnKeyType)
      faults.add(`"${accessibilityLabel}" keeps its keyboard open`)
    const obstacle = isPressable(view) && !isBackdrop(view) && obstacleTo(view)
    if (obstacle) faults.add(`"${view.props.accessibilityLabel ?? views.textOf(view)}" to press ${obstacle}`)
    for (const child of view.children) look(child, isWide || scrollsAcross(view))
  }
  for (const view of views.tree()) look(view, false)
  return [...faults]
}

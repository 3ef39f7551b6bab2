import { contentOf, isList, isText } from './layout.ts'
import type { Line } from './letters.ts'
import { size } from './size.ts'
import { middleOf, obstacleOf } from './touch.ts'
import { isHidden, type View, type Views } from './views.ts'

/** What is in front: the newest screen of the stack, and the windows above it. */
export function inFront(views: Views): View[] {
  const stack = views.shown().find(({ view }) => view === 'RNSScreenStack')
  return [...(stack?.children.slice(-1) ?? views.tree()), ...views.layout().modals]
}

const roles = /^(button|link|checkbox|radio|switch|tab)$/
const isPressable = ({ props }: View) =>
  props.accessible && roles.test(props.accessibilityRole) && !props.accessibilityState?.disabled

/** What nobody wants to see on a phone, in words. */
export function faultsOf(views: Views): string[] {
  const faults = new Set<string>()
  const { texts } = views.layout()

  /** Inside a word, where it is not cut with dots at its end. */
  const isTorn = (lines: Line[], most = 0) =>
    lines.slice(0, most ? most - 1 : undefined).some((line) => line.isTorn)
  function lookAtText(view: View, isWide: boolean) {
    const text = views.textOf(view).trim()
    const { left, width, height } = views.frameOf(view)
    if (!text) return
    const { lines } = texts.get(view.tag)!
    for (const { inner } of lines.flatMap(({ runs }) => runs)) {
      const raised = inner && views.textOf(inner.view)
      // Phones stand a view inside a text on its line, with room below its letters; browsers align the letters.
      if (raised) faults.add(`"${raised}" stands higher than the text around it`)
    }
    if (width < 1 || height < 1) faults.add(`"${text}" has no room`)
    else if (isTorn(lines, view.props.numberOfLines)) faults.add(`"${text}" is torn inside a word`)
    else if (!isWide && left >= 0 && left < size.width && left + width > size.width + 1)
      faults.add(`"${text}" leaves the screen`)
  }
  /** Whether its middle can be seen; else it is still to be scrolled to. */
  const isScrolledTo = (view: View) => {
    const { x, y } = middleOf(views, view)
    return views
      .pathOf(view)
      .filter(isList)
      .map(views.frameOf)
      .every(({ left, top, width, height }) => x > left && x < left + width && y > top && y < top + height)
  }
  const scrollsAcross = (view: View) =>
    isList(view) && views.frameOf(contentOf(view)).width > views.frameOf(view).width + 1
  function look(view: View, isWide: boolean) {
    if (isHidden(view)) return
    if (isText(view)) return lookAtText(view, isWide)
    if (isPressable(view) && isScrolledTo(view)) {
      const obstacle = obstacleOf(views, view)
      if (obstacle)
        faults.add(`"${view.props.accessibilityLabel ?? views.textOf(view)}" to press ${obstacle}`)
    }
    for (const child of view.children) look(child, isWide || scrollsAcross(view))
  }
  for (const view of inFront(views)) look(view, false)
  return [...faults]
}

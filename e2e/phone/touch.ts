import { isList, isText } from './layout.ts'
import { size } from './size.ts'
import type { View } from './types.ts'
import { isHidden, type Views } from './views.ts'

const clips = (view: View) => isList(view) || /hidden|scroll/.test(view.props.overflow)
const byDepth = (views: View[]) => views.toSorted((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))

/** What a finger touches at a place of the screen. */
export function touchedAt(views: Views, x: number, y: number): View | undefined {
  function find(view: View): View | undefined {
    const { pointerEvents } = view.props
    if (isHidden(view) || pointerEvents === 'none') return
    const { left, top, width, height } = views.frameOf(view)
    const isInside = x >= left && x < left + width && y >= top && y < top + height
    if (!isInside && clips(view)) return
    if (pointerEvents !== 'box-only' && !isText(view))
      for (const child of byDepth(view.children).reverse()) {
        const found = find(child)
        if (found) return found
      }
    if (isInside && pointerEvents !== 'box-none') return view
  }
  for (const view of views.tree().toReversed()) {
    const found = find(view)
    if (found) return found
  }
}

export const middleOf = (views: Views, view: View) => {
  const { left, top, width, height } = views.frameOf(view)
  return { x: left + width / 2, y: top + height / 2 }
}

/** What keeps a finger from a view, in words; nothing where it can be pressed. */
export function obstacleOf(views: Views, view: View): string | undefined {
  const { width, height } = views.frameOf(view)
  const { x, y } = middleOf(views, view)
  if (width < 1 || height < 1) return 'has no size'
  if (x < 0 || y < 0 || x > size.width || y > size.height) return 'lies outside the screen'
  const touched = touchedAt(views, x, y)
  const path = views.pathOf(view)
  const isReached =
    touched &&
    (path.some(({ tag }) => tag === touched.tag) || views.pathOf(touched).some(({ tag }) => tag === view.tag))
  if (isReached) return
  const above = touched && (touched.props.accessibilityLabel || views.textOf(touched) || touched.view)
  return `lies under "${above}"`
}

/** Scrolls the lists around a view until its middle can be seen. */
export function bring(views: Views, view: View) {
  for (const list of views.pathOf(view).filter(isList)) {
    const { left, top, width, height } = views.frameOf(list)
    const { x, y } = middleOf(views, view)
    const isSeen = x > left && x < left + width && y > top && y < top + height
    if (!isSeen) views.scrollBy(list, x - left - width / 2, y - top - height / 2)
  }
}

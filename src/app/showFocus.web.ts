import { rowAt } from './dragRows'

/** Between what has the focus and the edge of its row. */
const space = 20

/** Browsers leave it where it is as soon as a bit of it shows. */
function showInRow(focused: Element) {
  const row = rowAt(focused.parentElement!)
  if (!row) return
  const { left, right } = focused.getBoundingClientRect()
  const edges = row.getBoundingClientRect()
  if (left < edges.left) row.scrollLeft += left - edges.left - space
  else if (right > edges.right) row.scrollLeft += right - edges.right + space
}

/** Tabs that stick to the top of a list lie on what browsers have scrolled there. */
function showBelowBars(focused: Element) {
  const { x, y, width, height } = focused.getBoundingClientRect()
  let bar = document.elementFromPoint(x + width / 2, y + height / 2)
  if (!bar || bar.contains(focused) || focused.contains(bar)) return
  // It may hang out of the header that holds it.
  let { top, bottom } = bar.getBoundingClientRect()
  for (; !bar.contains(focused); bar = bar.parentElement!) {
    const box = bar.getBoundingClientRect()
    top = Math.min(top, box.top)
    bottom = Math.max(bottom, box.bottom)
  }
  let list = focused.parentElement!
  while (list.parentElement && !/auto|scroll/.test(getComputedStyle(list).overflowY))
    list = list.parentElement
  // A sheet on its way out is no bar.
  if (top > list.getBoundingClientRect().top || bottom > innerHeight / 2) return
  const before = list.scrollTop
  list.scrollTop -= bottom - y + 4
  if (list.scrollTop !== before) showBelowBars(focused)
}

/** Who goes through a screen by key sees where they are. */
export const showFocus = () =>
  addEventListener('focusin', ({ target }) => {
    // Headings take the focus by themselves.
    if (!(target as Element).matches(':focus-visible:not([tabindex="-1"])')) return
    setTimeout(() => {
      // A button may close its own screen.
      if (!(target as Element).isConnected) return
      showInRow(target as Element)
      showBelowBars(target as Element)
    })
  })

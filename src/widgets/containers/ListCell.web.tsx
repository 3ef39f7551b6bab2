import { type ComponentProps, type RefObject, useLayoutEffect } from 'react'
import { View } from 'react-native'

const places = new WeakMap<Element, number>()
const changed = new Set<Element>()
let waiting: ReturnType<typeof setTimeout>

/** Keeps what the cell holds as it is: its focus, its films, how far it is scrolled. Safari begins it anew. */
function move(list: Element, cell: Element, next: Element | null) {
  if (list.moveBefore) return list.moveBefore(cell, next)
  const focused = document.activeElement as HTMLElement
  list.insertBefore(cell, next)
  if (cell.contains(focused)) focused.focus({ preventScroll: true })
}

function sort() {
  for (const list of changed) {
    const cells = [...list.children].sort((a, b) => places.get(a)! - places.get(b)!)
    cells.reduceRight<Element | null>((next, cell) => {
      if (cell.nextElementSibling !== next) move(list, cell, next)
      return cell
    }, null)
  }
  changed.clear()
}
addEventListener('keydown', sort, { capture: true })

interface Props extends ComponentProps<typeof View> {
  ref: RefObject<any>
  index: number
}

/**
 * A list uses its cells again, each wherever one is needed. Browsers go through them with the Tab key, and screen
 * readers read them, in the order of the document: it follows what is seen once the list rests.
 */
export function ListCell({ index, ...props }: Props) {
  useLayoutEffect(() => {
    const cell: Element = props.ref.current
    places.set(cell, index)
    changed.add(cell.parentElement!)
    clearTimeout(waiting)
    waiting = setTimeout(sort, 100)
  }, [index])
  return <View {...props} />
}

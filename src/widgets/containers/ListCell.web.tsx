import { type ComponentProps, type RefObject, useLayoutEffect } from 'react'
import { View } from 'react-native'

const places = new WeakMap<Element, number>()
const changed = new Set<Element>()
let waiting: ReturnType<typeof setTimeout>

/** Keeps what the cell holds as it is: its films, how far it is scrolled. Safari begins it anew. */
const move = (list: Element, cell: Element, next: Element | null) =>
  list.moveBefore ? list.moveBefore(cell, next) : list.insertBefore(cell, next)

function sort() {
  for (const list of changed) {
    const cells = [...list.children].sort((a, b) => places.get(a)! - places.get(b)!)
    // The others go around the cell with the focus: browsers scroll to it when it is moved.
    const still = Math.max(
      cells.findIndex((cell) => cell.contains(document.activeElement)),
      0,
    )
    for (let i = still; i > 0; i--)
      if (cells[i - 1]!.nextElementSibling !== cells[i]) move(list, cells[i - 1]!, cells[i]!)
    for (let i = still + 1; i < cells.length; i++)
      if (cells[i - 1]!.nextElementSibling !== cells[i])
        move(list, cells[i]!, cells[i - 1]!.nextElementSibling)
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

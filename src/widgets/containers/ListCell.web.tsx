import { type ComponentProps, type RefObject, useLayoutEffect } from 'react'
import { View } from 'react-native'

const positions = new WeakMap<Element, number>()
const changed = new Set<Element>()
let waiting: ReturnType<typeof setTimeout>

/**
 * `moveBefore` keeps the state of a cell, such as a playing film or a scroll position. Safari doesn't have
 * it.
 */
const move = (list: Element, cell: Element, next: Element | null) =>
  list.moveBefore ? list.moveBefore(cell, next) : list.insertBefore(cell, next)

function sort() {
  for (const list of changed) {
    const cells = [...list.children].sort((a, b) => positions.get(a)! - positions.get(b)!)
    // The cell with the focus stays and the others are moved, because browsers scroll to a focused element
    // that is moved.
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
 * The list reuses its cells, so that their order in the document is not the one on the screen. The Tab key
 * and screen readers follow the document: once the list rests, the cells are sorted there.
 */
export function ListCell({ index, ...props }: Props) {
  useLayoutEffect(() => {
    const cell: Element = props.ref.current
    positions.set(cell, index)
    changed.add(cell.parentElement!)
    clearTimeout(waiting)
    waiting = setTimeout(sort, 100)
  }, [index])
  return <View {...props} />
}

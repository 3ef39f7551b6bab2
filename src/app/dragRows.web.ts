import { dropClick } from '@/widgets/inputs/press'

/** The nearest row around `target` that scrolls sideways. */
function rowAt(target: Element) {
  for (let box: Element | null = target; box; box = box.parentElement)
    if (box.scrollWidth > box.clientWidth && /auto|scroll/.test(getComputedStyle(box).overflowX)) return box
}

const stop = (event: Event) => event.preventDefault()

/** A browser scrolls a row under a finger by itself, but not under a mouse that drags. */
export const dragRows = () =>
  addEventListener('pointerdown', ({ target, pointerType, button, clientX: start }) => {
    if (pointerType !== 'mouse' || button || (target as Element).matches('input, textarea')) return
    const row = rowAt(target as Element)
    // Rows that stop at each slide handle the mouse themselves.
    if (!row || getComputedStyle(row).scrollSnapType !== 'none') return
    const from = row.scrollLeft
    let isDragged = false

    const drag = ({ clientX }: PointerEvent) => {
      isDragged ||= Math.abs(clientX - start) > 4
      if (isDragged) row.scrollLeft = from + start - clientX
    }
    const drop = () => {
      removeEventListener('pointermove', drag)
      removeEventListener('pointerup', drop)
      removeEventListener('selectstart', stop)
      if (isDragged) dropClick()
    }
    addEventListener('pointermove', drag)
    addEventListener('pointerup', drop)
    addEventListener('selectstart', stop)
  })

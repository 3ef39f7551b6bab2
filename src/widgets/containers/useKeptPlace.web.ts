import type { FlashListRef } from '@shopify/flash-list'
import { type RefObject, useEffect, useRef } from 'react'

/**
 * While another screen covers a list, its rows measure nothing and the browser forgets where it was scrolled to. This
 * brings it back before it is seen again.
 */
export function useKeptPlace(list: RefObject<FlashListRef<any> | null>) {
  const kept = useRef<{ box: HTMLElement; stop(): void }>(undefined)
  // A list that can be pulled from now on scrolls in another box.
  useEffect(() => {
    const box = list.current?.getScrollableNode() as HTMLElement
    if (box === kept.current?.box) return
    kept.current?.stop()
    kept.current = { box, stop: keepPlace(box) }
  })
  useEffect(() => () => kept.current?.stop(), [])
}

function keepPlace(box: HTMLElement) {
  const content = box.firstElementChild as HTMLElement
  const place = { top: 0, height: 0 }
  let isHidden = false

  const remember = () => {
    if (box.clientHeight && !isHidden) Object.assign(place, { top: box.scrollTop, height: box.scrollHeight })
  }
  const observer = new ResizeObserver(() => {
    const isBack = isHidden && box.clientHeight > 0
    isHidden = !box.clientHeight
    if (!isBack) return
    content.style.minHeight = `${place.height}px`
    box.scrollTop = place.top
    setTimeout(() => {
      content.style.minHeight = ''
    }, 500)
  })
  // Whoever scrolls a covered list, to new results for example, means the place at which it comes back.
  const scroll = box.scroll.bind(box)
  box.scroll = (to?: ScrollToOptions | number) => {
    if (typeof to !== 'object') return
    place.top = to.top ?? 0
    scroll(to)
  }
  box.addEventListener('scroll', remember)
  observer.observe(box)
  return () => observer.disconnect()
}

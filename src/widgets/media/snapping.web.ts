import { type RefObject, useEffect } from 'react'
import type { ScrollViewInstance, ViewStyle } from 'react-native'
import { dropClick } from '../inputs/press'

export const snapping = {
  strip: { scrollSnapType: 'x mandatory' } as ViewStyle,
  slide: { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle,
}

/** Lets users drag the slides with a mouse. With a finger, browsers scroll by themselves. */
export function useMouseDrag(strip: RefObject<ScrollViewInstance | null>, itemWidth: number) {
  useEffect(() => {
    const box = strip.current as unknown as HTMLElement
    let [from, start] = [0, 0]

    const drag = ({ clientX }: PointerEvent) => {
      box.style.scrollSnapType = 'none'
      box.scrollLeft = from + start - clientX
    }
    const drop = ({ clientX }: PointerEvent) => {
      removeEventListener('pointermove', drag)
      removeEventListener('pointerup', drop)
      const way = start - clientX
      if (Math.abs(way) < 8) return
      dropClick()
      const slides = Math.max(1, Math.round(Math.abs(way) / itemWidth)) * Math.sign(way)
      box.scroll({ left: (Math.round(from / itemWidth) + slides) * itemWidth, behavior: 'smooth' })
      // If snapping were on during the smooth scrolling, the slides would jump.
      setTimeout(() => {
        box.style.scrollSnapType = 'x mandatory'
      }, 500)
    }
    const grab = ({ pointerType, clientX }: PointerEvent) => {
      if (pointerType !== 'mouse') return
      from = box.scrollLeft
      start = clientX
      addEventListener('pointermove', drag)
      addEventListener('pointerup', drop)
    }
    box.addEventListener('pointerdown', grab)
    return () => box.removeEventListener('pointerdown', grab)
  }, [itemWidth])
}

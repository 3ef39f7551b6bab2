import { type RefObject, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import type { ViewInstance } from 'react-native'
import { listenBackKey } from '@/platform/backKey'
import { front } from '@/state/front'
import { type LayerKind, layers } from './layers'

/** Where the keyboard was on the screens, then what stands after it, then before: what one has pressed may be gone. */
let trail: HTMLElement[] = []

function remember(opener: HTMLElement | null) {
  if (!opener || opener === document.body || opener.closest('[role=dialog]')) return
  // Who doesn't use a keyboard gets none on the screen, either.
  const fields = opener.matches(':focus-visible') ? ', input, textarea' : ''
  const stops = [...document.querySelectorAll<HTMLElement>(`button, [tabindex="0"]${fields}`)]
  const at = stops.indexOf(opener)
  trail = [opener, ...stops.slice(at + 1), ...stops.slice(0, Math.max(at, 0)).reverse()]
}

const canHave = (stop: HTMLElement) =>
  stop.checkVisibility({ visibilityProperty: true }) && !stop.matches(':disabled') && !stop.closest('[inert]')

/** A layer goes back with Escape, too, and then the focus is where it was before. */
export function useTopLayer(
  box: RefObject<ViewInstance | null>,
  kind: LayerKind,
  isOpen: boolean,
  onBack: () => void,
) {
  const goBack = useEffectEvent(onBack)
  useLayoutEffect(() => {
    const opener = document.activeElement as HTMLElement | null
    const screen = front.current()
    remember(opener)
    const isLost = () => document.activeElement === document.body
    let tries = 50
    function giveBack() {
      if (!isLost()) return
      opener?.focus({ preventScroll: true })
      // Another screen that is in front by now stays where it is scrolled to.
      if (isLost() && front.current() === screen) trail.find(canHave)?.focus()
      // The screens can be reached again once they are drawn without the layer.
      if (isLost() && tries-- > 0) setTimeout(giveBack)
    }
    return () => {
      // A message that came over this layer would give the focus back to it.
      const message = document.querySelector('dialog[open]')
      if (message) message.addEventListener('close', () => setTimeout(giveBack), { once: true })
      else setTimeout(giveBack)
    }
  }, [])
  useEffect(() => {
    if (!isOpen) return
    const element = box.current as unknown as HTMLElement | null
    // Nothing happens while a higher layer covers this one.
    if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true })

    const layer = { kind, goBack: () => goBack() }
    const remove = layers.add(layer)
    const listen = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && layers.isTop(layer)) goBack()
    }
    addEventListener('keyup', listen)
    const stopBackKey = listenBackKey(layers.goBack)
    return () => {
      remove()
      stopBackKey()
      removeEventListener('keyup', listen)
    }
  }, [isOpen])
}

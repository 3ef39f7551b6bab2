import { type RefObject, useLayoutEffect, useSyncExternalStore } from 'react'
import type { ViewInstance, ViewProps } from 'react-native'

/**
 * What can lie above the screens, the lowest first. The error panel lies above the blocker, because the
 * request behind a blocker may itself wait until the user presses "Retry" on the panel.
 */
const order = ['sheet', 'picker', 'blocker', 'panel'] as const
export type LayerKind = (typeof order)[number]

interface OpenLayer {
  kind: LayerKind
  goBack(): void
}

const rank = ({ kind }: Pick<OpenLayer, 'kind'>) => order.indexOf(kind)

/** The topmost is last. Of two layers of one kind, the newer one is above. */
let open: readonly OpenLayer[] = []
const listeners = new Set<() => void>()

function change(next: readonly OpenLayer[]) {
  open = next
  for (const listener of listeners) listener()
}

export const layers = {
  add(layer: OpenLayer) {
    change([...open, layer].sort((a, b) => rank(a) - rank(b)))
    return () => change(open.filter((each) => each !== layer))
  },
  isTop: (layer: OpenLayer) => open.at(-1) === layer,
  /** Only the topmost layer hears the back key. */
  goBack() {
    open.at(-1)?.goBack()
    return true
  },
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/**
 * Keeps screen readers and a browser's Tab key out of a view. `collapsable` is always false: phones leave out
 * a view that draws nothing, and would have to build all screens anew whenever it came or went.
 */
export const outOfReach = (isCovered: boolean) =>
  ({ 'aria-hidden': isCovered, inert: isCovered, collapsable: false }) as ViewProps

/** Puts the layer in `box` out of reach while a higher one covers it; without `kind`, the screens. */
export function useCovered(box: RefObject<ViewInstance | null>, kind?: LayerKind) {
  const isCovered = () => open.some((layer) => !kind || rank(layer) > rank({ kind }))
  // Browsers focus nothing in a view that is `inert`. When a layer closes, a field may ask for the focus before React
  // has drawn this view again, so it is set here directly, too.
  useLayoutEffect(() => subscribe(() => Object.assign(box.current!, { inert: isCovered() })), [])
  return outOfReach(useSyncExternalStore(subscribe, isCovered))
}

import { useSyncExternalStore } from 'react'
import type { ViewProps } from 'react-native'

/**
 * What can lie above the screens, the lowest first. What is waited for may itself wait for a session whose renewal has
 * failed: its panel has to be within reach.
 */
const order = ['sheet', 'picker', 'blocker', 'panel'] as const
export type LayerKind = (typeof order)[number]

interface OpenLayer {
  kind: LayerKind
  goBack(): void
}

const rank = ({ kind }: Pick<OpenLayer, 'kind'>) => order.indexOf(kind)

/** The topmost last; of two alike the newer one is above. */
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
  /** Concerns what lies on top, and nothing beneath it. */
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
 * Keeps screen readers, and a browser's Tab key, out of a box. Phones leave out a box that shows nothing: if it had to be
 * there only once it is covered, they would take all screens in it apart, and build them anew.
 */
export const outOfReach = (isCovered: boolean) =>
  ({ 'aria-hidden': isCovered, inert: isCovered, collapsable: false }) as ViewProps

/** For what a higher layer covers; without a `kind`: for the screens. */
export function useCovered(kind?: LayerKind) {
  const isCovered = useSyncExternalStore(subscribe, () =>
    open.some((layer) => !kind || rank(layer) > rank({ kind })),
  )
  return outOfReach(isCovered)
}

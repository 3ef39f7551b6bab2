import type { Position } from '@/platform/types'

/** The orders that have a chip of their own. */
export type ChipOrder = 'nearby' | 'trending'
/** What the search was opened for; its chip cannot be switched off. */
export type SearchMode = ChipOrder | 'category' | 'home' | ''

const keysOf = (order = '') => order.split(',').filter(Boolean)

export const hasOrder = (order: string | undefined, key: string) => keysOf(order).includes(key)

/** The order with one key switched on or off. A new key goes to the end, where it counts least. */
export function switched(order: string | undefined, key: string) {
  const keys = keysOf(order)
  return (keys.includes(key) ? keys.filter((each) => each !== key) : [...keys, key]).join(',')
}

const rest = (order: string | undefined, key: string) => keysOf(order).filter((each) => each !== key)

/** The order after a tap on a chip. The `mode` stays first; "crowd_level" comes after the chips' orders. */
export function toggledOrder(order: string | undefined, key: ChipOrder, mode: SearchMode = '') {
  if (hasOrder(order, key)) return switched(order, key)
  if (mode === 'nearby' || mode === 'trending') return [mode, key, rest(order, mode).join(',')].join(',')
  return hasOrder(order, 'crowd_level') ? `${key},${order}` : switched(order, key)
}

/** The order that comes back from the filter screen keeps what the search was opened for. */
export function orderIn(mode: SearchMode, order: string | undefined) {
  if (mode === 'nearby') return [mode, ...rest(order, mode)].join(',')
  return order || (mode === 'trending' ? mode : '')
}

/** "0,0" until a position is known. */
export const latlngOf = ({ latitude, longitude }: Position = { latitude: 0, longitude: 0 }) =>
  `${latitude},${longitude}`

import type { Insets } from 'react-native'

/** Phones widen what can be pressed by `hitSlop` themselves. */
export const hitArea = (_slop?: Insets | number | null) => null

import { type Insets, View } from 'react-native'

/** Browsers don't support `hitSlop`: this invisible box around the pressable takes the presses beside it. */
export function hitArea(slop?: Insets | number | null) {
  if (!slop) return null
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />
}

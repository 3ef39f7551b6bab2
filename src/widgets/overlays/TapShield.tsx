import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { keepFocus } from '../inputs/press'

/**
 * Catches taps that were meant for what was on the screen before. Without `collapsable={false}`, phones leave
 * out a view that draws nothing.
 */
export const TapShield = () => (
  <View {...keepFocus} testID="tap-shield" collapsable={false} style={StyleSheet.absoluteFill} />
)

const doubleTap = 300

/**
 * Lies over new content for a moment, so that the second tap of a double tap neither presses a button there
 * nor takes the focus from a field. A new `key` starts it again: where rows can be removed, their number, since
 * the next row moves under the finger.
 */
export function DoubleTapShield() {
  const [isOn, setOn] = useState(true)
  useEffect(() => {
    const end = setTimeout(setOn, doubleTap, false)
    return () => clearTimeout(end)
  }, [])
  return isOn && <TapShield />
}

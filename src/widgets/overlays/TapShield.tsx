import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { keepFocus } from '../inputs/press'

/** Takes the taps meant for what lay there before. Phones leave out a view that shows nothing, unless told not to. */
export const TapShield = () => (
  <View {...keepFocus} testID="tap-shield" collapsable={false} style={StyleSheet.absoluteFill} />
)

const doubleTap = 300

/**
 * The second tap of an impatient thumb must not press what the first one has just brought under it, nor take the focus
 * from a field there. A new `key` raises the shield again.
 */
export function DoubleTapShield() {
  const [isOn, setOn] = useState(true)
  useEffect(() => {
    const end = setTimeout(setOn, doubleTap, false)
    return () => clearTimeout(end)
  }, [])
  return isOn && <TapShield />
}

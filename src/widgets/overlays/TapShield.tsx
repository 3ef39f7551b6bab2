import { StyleSheet, View } from 'react-native'
import { keepFocus } from '../inputs/press'

/** Takes the taps meant for what lay there before. Phones leave out a view that shows nothing, unless told not to. */
export const TapShield = () => <View {...keepFocus} collapsable={false} style={StyleSheet.absoluteFill} />

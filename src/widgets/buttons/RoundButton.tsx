import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, themeStyles } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'

interface Props {
  icon: ReactNode
  /** What the button does, for screen readers. */
  label: string
  /** Only for a button that can be on or off. */
  isOn?: boolean
  onPress: () => void
  /** The position of the touch area of 44 points; the visible button is smaller. */
  style?: StyleProp<ViewStyle>
}

/** A button that lies on a picture. */
export const RoundButton = ({ icon, label, isOn, onPress, style }: Props) => (
  <TouchableOpacity
    accessibilityLabel={label}
    accessibilityRole={isOn === undefined ? 'button' : 'checkbox'}
    aria-checked={isOn}
    onPress={onPress}
    style={style}
    boxProps={{ style: styles.area }}
  >
    <View style={styles.circle}>{icon}</View>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...themeStyles.boxShadow,
  },
})

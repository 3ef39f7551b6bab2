import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { colors, fonts, size } from '@/theme'

interface Props {
  children: string
  style?: StyleProp<TextStyle>
}

export const HeaderTitle = ({ children, style }: Props) => (
  <Text accessibilityRole={children ? 'header' : undefined} numberOfLines={1} style={[styles.title, style]}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  title: {
    flex: 1,
    fontFamily: fonts.poppinsSemibold,
    fontSize: size.fontSize14,
    color: colors.black60,
  },
})

/** For `TitleHeader` and `TitleDetailHeader`. */
export const plainTitle: TextStyle = { fontFamily: fonts.libreFranklinMedium, color: colors.blackTwo }

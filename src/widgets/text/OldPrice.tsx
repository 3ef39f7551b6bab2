import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { translator } from '@/i18n'
import { colors, fonts } from '@/theme'

interface Props {
  children: string | number | undefined
  style?: StyleProp<TextStyle>
}

/** The price before a discount: struck through, and called so by screen readers. */
export const OldPrice = ({ children, style }: Props) => (
  <Text
    role="img"
    aria-label={`${translator.t('before_the_discount')} ${children}`}
    style={[styles.struck, style]}
  >
    {children}
  </Text>
)

const styles = StyleSheet.create({
  struck: {
    fontFamily: fonts.poppinsRegular,
    fontSize: 12,
    lineHeight: 16,
    color: colors.black40,
    textDecorationLine: 'line-through',
  },
})

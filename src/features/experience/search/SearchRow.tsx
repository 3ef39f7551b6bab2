import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translator } from '@/i18n'
import { colors, themeStyles } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  icon: ReactNode
  /** Opens the search screen: the box only looks like a text field. */
  onSearch: () => void
  /** What the round button does, for screen readers. */
  label: string
  /** The content of the round button. */
  children: ReactNode
  onPress: () => void
}

/** A box that opens the search, with a round button beside it. */
export const SearchRow = ({ icon, onSearch, label, children, onPress }: Props) => (
  <View style={styles.row}>
    <TouchableOpacity style={styles.field} boxProps={{ style: styles.inField }} onPress={onSearch}>
      {icon}
      <Typography
        type="Small-Regular"
        color="black40"
        numberOfLines={2}
        style={styles.hint}
        containerStyle={styles.text}
      >
        {translator.t('placeholder_search_experience')}
      </Typography>
    </TouchableOpacity>
    <TouchableOpacity accessibilityLabel={label} boxProps={{ style: styles.button }} onPress={onPress}>
      {children}
    </TouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, pointerEvents: 'box-none' },
  field: { flex: 1, borderRadius: 24, backgroundColor: colors.white, ...themeStyles.boxShadow },
  inField: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 14,
  },
  text: { flex: 1 },
  hint: { fontSize: 13 },
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...themeStyles.boxShadow,
  },
})

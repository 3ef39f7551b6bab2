import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translator } from '@/i18n'
import { colors, themeStyles } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  icon: ReactNode
  /** It looks like a field, but the search has a screen of its own. */
  onSearch: () => void
  /** What the round button beside it does, for screen readers. */
  label: string
  /** In the round button. */
  children: ReactNode
  onPress: () => void
}

/** The way into the search, on a picture, with a round button beside it. */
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

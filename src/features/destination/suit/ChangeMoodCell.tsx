import { StyleSheet, View } from 'react-native'
import { IcArrowRight } from '@/asset/icons/actions'
import { IcCardMood } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { colors, size } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  onPress(): void
}

/** Opens the choice of a mood; shown when none is chosen or the last choice is old. */
export const ChangeMoodCell = ({ onPress }: Props) => (
  <View style={styles.card}>
    <View>
      <IcCardMood {...picture} />
    </View>
    <Typography type="Small-Semibold" maxFontSizeMultiplier={1.15} containerStyle={styles.text}>
      {translator.t('find_recommendation')}
    </Typography>
    <TouchableOpacity
      accessibilityLabel={translator.tCA('change_mood')}
      onPress={onPress}
      boxProps={{ style: styles.button }}
    >
      <IcArrowRight stroke={colors.white} />
    </TouchableOpacity>
  </View>
)

/** Smaller on narrow phones, to leave room for the text beside it. */
const picture = size.fullWidth < 350 ? { width: 44, height: 33 } : undefined

const styles = StyleSheet.create({
  card: {
    width: size.fullWidth - 40,
    minHeight: 120,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: 12,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.blue10,
  },
  text: { flex: 1 },
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.yellow50,
  },
})

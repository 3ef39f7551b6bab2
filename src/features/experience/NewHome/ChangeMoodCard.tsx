import { StyleSheet, View } from 'react-native'
import { IcDice } from '@/asset/icons/empty'
import { ImgChangeMood } from '@/asset/images'
import { translator } from '@/i18n'
import { colors } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageBackgroundAlt } from '@/widgets/images/ImageBackgroundAlt'
import { Typography } from '@/widgets/text/Typography'
import { chooseMood } from './rows'

interface Props {
  isShowRefreshButton?: boolean
  isLoading?: boolean
  onPressRefresh?: () => void
}

/** The last card in the row for the chosen mood: it leads to other experiences or to another mood. */
export const ChangeMoodCard = ({ isShowRefreshButton, isLoading, onPressRefresh }: Props) => (
  <ImageBackgroundAlt url={ImgChangeMood} style={styles.card}>
    <View>
      <IcDice />
    </View>
    {isShowRefreshButton ? (
      <TouchableOpacity
        accessibilityLabel={translator.tCA('see_another')}
        disabled={isLoading}
        onPress={onPressRefresh}
        boxProps={{ style: [styles.line, styles.button] }}
      >
        {isLoading ? (
          <ActivityIndicator unFull size={16} color={colors.white} />
        ) : (
          <Typography type="Small-Semibold" color="white" style="text-center">
            {translator.tCA('see_another')}
          </Typography>
        )}
      </TouchableOpacity>
    ) : (
      <View style={styles.line} />
    )}
    <TouchableOpacity onPress={chooseMood} boxProps={{ style: styles.line }}>
      <Typography type="Small-Semibold" color="white" style="text-center underline">
        {translator.tCA('change_mood')}
      </Typography>
    </TouchableOpacity>
  </ImageBackgroundAlt>
)

const styles = StyleSheet.create({
  card: {
    width: 182,
    height: 224,
    marginVertical: 8,
    borderRadius: 12,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    paddingBottom: 32,
  },
  line: { width: 154, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  button: { borderWidth: 1, borderColor: colors.white, borderRadius: 22 },
})

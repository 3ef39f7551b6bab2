import { StyleSheet, View, type ViewStyle } from 'react-native'
import { IcArrowRightCircle } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** As high as the card it lies on, where that is missing. */
  height?: number
  onPress(): void
}

/** Lies on the last card of an excerpt, which fades out under the link to the whole list. */
export const MoreFade = ({ height, onPress }: Props) => (
  <View style={[styles.fade, height ? { height } : { top: 0 }]}>
    <TouchableOpacity
      boxProps={{ style: tw`h-14 flex-row items-center justify-center gap-2` }}
      onPress={onPress}
    >
      <Typography type="Small-Semibold" color="blue50">
        {translator.tCA('show_more')}
      </Typography>
      <IcArrowRightCircle />
    </TouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  // It keeps touches from what cannot be seen.
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
    backgroundImage: 'linear-gradient(rgba(255,255,255,0), rgba(255,255,255,1) 70%)',
  } as ViewStyle,
})

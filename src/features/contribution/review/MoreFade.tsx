import { StyleSheet, View, type ViewStyle } from 'react-native'
import { IcArrowRightCircle } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** Without it, the fade covers the whole card. */
  height?: number
  onPress(): void
}

/** Covers the last card of a shortened list: the card fades out below a link to the whole list. */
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
  // With "box-none" only the link takes taps: the visible part of the card can still be tapped.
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

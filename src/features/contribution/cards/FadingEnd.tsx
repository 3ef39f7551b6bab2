import { StyleSheet, View, type ViewStyle } from 'react-native'
import { IcArrowRight } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { colors } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'

interface Props {
  /** How much of the last card fades out; all of it when it is not given. */
  height?: number
  onPress(): void
}

/** Lies over the last card of an excerpt, with the link to all of them. */
export const FadingEnd = ({ height, onPress }: Props) => (
  <View style={[styles.fade, height ? { height } : { top: 0 }]}>
    <TouchableOpacity boxProps={{ style: styles.link }} onPress={onPress}>
      <Typography type="Small-Semibold" color="blue50">
        {translator.tCA('show_more')}
      </Typography>
      <IcArrowRight width={18} height={18} stroke={colors.blue50} />
    </TouchableOpacity>
  </View>
)

const styles = StyleSheet.create({
  // The link keeps touches from what cannot be seen.
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
    backgroundImage: 'linear-gradient(rgba(255,255,255,0), rgba(255,255,255,1) 70%)',
  } as ViewStyle,
  link: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
})

import {
  type ActivityIndicatorProps,
  ActivityIndicator as SystemSpinner,
  View,
  type ViewProps,
} from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'

// Reading `SystemSpinner` loads its code, whose styles make browsers lay out the whole page again. Here that
// happens with the import, and not with the first spinner, while somebody may be scrolling.
const Spinner = SystemSpinner

interface Props extends Omit<ActivityIndicatorProps, 'size'> {
  size?: number
  /** Only as big as the spinner, not as its parent. */
  unFull?: boolean
  boxProps?: Pick<ViewProps, 'style'>
}

export const ActivityIndicator = ({ unFull, boxProps, ...props }: Props) => (
  <View style={[tw`items-center justify-center`, !unFull && tw`fill`, boxProps?.style]}>
    <Spinner
      color={colors.blue}
      size={18}
      accessibilityRole="progressbar"
      accessibilityLabel={translator.t('please_wait')}
      {...props}
    />
  </View>
)

import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  title: string
  icon?: ReactNode
  onPress?(): void
  containerStyle?: StyleProp<ViewStyle>
  /** What the icon does, for screen readers. */
  iconLabel?: string
}

export const LabelIconCell = ({ title, icon, onPress, containerStyle, iconLabel = title }: Props) => (
  <View style={[tw`mb-2 flex-row items-center justify-between`, containerStyle]}>
    <Typography type="Small-Semibold" role="heading" containerStyle="shrink">
      {title}
    </Typography>
    {icon && (
      <TouchableOpacity accessibilityLabel={iconLabel} hitSlop={12} onPress={() => onPress?.()}>
        {icon}
      </TouchableOpacity>
    )}
  </View>
)

import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  icon: ReactNode
  label: 'report' | 'reply'
  onPress(): void
  style?: StyleProp<ViewStyle>
}

/** A small button below a review or tip. */
export const CardAction = ({ icon, label, onPress, style }: Props) => (
  <TouchableOpacity
    style={[tw`w-[100px]`, style]}
    boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}
    onPress={onPress}
  >
    {icon}
    <Typography type="xSmall-Regular" color="black40">
      {translator.tCA(label)}
    </Typography>
  </TouchableOpacity>
)

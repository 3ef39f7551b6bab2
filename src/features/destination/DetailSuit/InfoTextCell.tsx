import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props extends ComponentProps<typeof Typography> {
  icon?: ReactNode
}

/** An icon with a line of text. */
export const InfoTextCell = ({ icon, ...text }: Props) => (
  <View style={tw`flex-row items-center gap-3`}>
    {icon}
    <Typography type="Small-Regular" containerStyle="flex-1" {...text} />
  </View>
)

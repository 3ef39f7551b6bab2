import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  icon: ReactNode
  title: string
  desc: string
  withMarginBottom?: boolean
  onPress(): void
}

export const BlueMenuCard = ({ icon, title, desc, withMarginBottom, onPress }: Props) => (
  <TouchableOpacity
    style={[tw`rounded-4 bg-blue10 p-4`, withMarginBottom && tw`mb-4`]}
    boxProps={{ style: tw`flex-row items-center gap-4` }}
    onPress={onPress}
  >
    <View style={tw`h-14 w-14 items-center justify-center rounded-3 bg-blue20`}>{icon}</View>
    <View style={tw`flex-1 gap-1`}>
      <Typography type="Small-Semibold">{title}</Typography>
      <Typography type="xSmall-Regular" color="black50">
        {desc}
      </Typography>
    </View>
  </TouchableOpacity>
)

import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '../../../theme'
import { Typography } from '../../../widgets'

interface Props {
  label: string
  /** Before the label. */
  mark?: ReactNode
  children: ReactNode
}

/** The start or the end of a promotion, side by side where there is room. */
export const Moment = ({ label, mark, children }: Props) => (
  <View style={[tw`grow gap-1`, { flexBasis: 140 }]}>
    <View style={tw`min-h-6 flex-row items-center gap-2`}>
      {mark}
      <Typography type="xSmall-Regular" color="black40">
        {label}
      </Typography>
    </View>
    {children}
  </View>
)

import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'

/** One state of a widget under its name. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={tw`mb-6`}>
    <Typography type="xSmall-Regular" color="black40" containerStyle="mb-2">
      {name}
    </Typography>
    {children}
  </View>
)

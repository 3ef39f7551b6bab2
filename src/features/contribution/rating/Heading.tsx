import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

/** One question of a review; `aside` counts what is given. */
export const Heading = ({ aside, children }: { aside?: string; children: ReactNode }) => (
  <View style={tw`mb-3 mt-6 flex-row items-center justify-between gap-3`}>
    <Typography type="Small-Semibold" role="heading" containerStyle="flex-1">
      {children}
    </Typography>
    {aside && (
      <Typography type="xSmall-Regular" color="gray3">
        {aside}
      </Typography>
    )}
  </View>
)

import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** Stands at the right, for example the number of chosen photos. */
  aside?: string
  children: string
}

/** The heading above one question of a review. */
export const Heading = ({ aside, children }: Props) => (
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

import { View } from 'react-native'
import { IcSmallStar } from '@/asset/icons/states'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  rating?: number
  review?: number
  location?: string
}

/** Rating, number of reviews and region in white, to be shown on a picture. */
export const LabelRatingCell = ({ rating = 0, review = 0, location }: Props) => (
  <View style={tw`flex-row items-center gap-1`}>
    <IcSmallStar />
    <Typography type="xSmall-Regular" color="white" numberOfLines={1} containerStyle="flex-1">
      {`${rating} (${review})${location ? ` • ${location}` : ''}`}
    </Typography>
  </View>
)

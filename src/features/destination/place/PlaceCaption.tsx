import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { LabelRatingCell } from './LabelRatingCell'

type Place = Pick<
  DestinationRecord,
  'distance' | 'name' | 'average_rating_value' | 'total_review' | 'state_name'
>

interface Props {
  place: Place
  style: StyleProp<ViewStyle>
}

/** Distance, name and rating of a place, on the lower edge of its picture. */
export const PlaceCaption = ({ place, style }: Props) => (
  <View style={[tw`gap-1 p-3 pt-10`, shade, style]}>
    {!!place.distance && (
      <Typography type="xSmall-Regular" color="white">
        {`${place.distance} km`}
      </Typography>
    )}
    <Typography type="Small-Semibold" color="white" numberOfLines={2}>
      {place.name}
    </Typography>
    <LabelRatingCell
      rating={place.average_rating_value}
      review={place.total_review}
      location={place.state_name}
    />
  </View>
)

const shade = {
  backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.45) 45%, rgba(0,0,0,0.72))',
} as ViewStyle

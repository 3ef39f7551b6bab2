import { View, type ViewStyle } from 'react-native'
import { colors, tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'
import { CrowdLevelCell } from '../cards/CrowdLevelCell'
import { LabelRatingCell } from '../cards/LabelRatingCell'
import { PlacePicture } from '../cards/PlacePicture'
import type { SuitcaseRecommendation } from '../records'

interface Props {
  place: SuitcaseRecommendation
  onPress(): void
}

export const suitBox = { width: 208, height: 258 }

const frame = (isSeen: boolean): ViewStyle => ({
  backgroundImage: `linear-gradient(${
    isSeen ? `${colors.black20}, ${colors.black30}` : `${colors.yellow50}, ${colors.orange60}`
  })`,
})

/** A recommendation on the home, in a bright frame until it has been seen. */
export const SuitCardCell = ({ place, onPress }: Props) => (
  <TouchableOpacity
    style={[tw`rounded-5 p-1`, suitBox, frame(place.view_status === '1')]}
    boxProps={{ style: tw`fill overflow-hidden rounded-4` }}
    onPress={onPress}
  >
    <PlacePicture {...place} style={tw`absolute inset-0`} />
    <CrowdLevelCell name={place.crowd_level} viewStyle={tw`m-2 bg-white`} />
    <View style={[tw`mt-auto gap-1 p-3 pt-10`, band]}>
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
  </TouchableOpacity>
)

const band = {
  backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.45) 45%, rgba(0,0,0,0.72))',
} as ViewStyle

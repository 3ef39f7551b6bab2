import type { ViewStyle } from 'react-native'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CrowdLevelCell } from '../crowd/CrowdLevelCell'
import { PlaceCaption } from '../place/PlaceCaption'
import { PlacePicture } from '../place/PlacePicture'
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
    <PlaceCaption place={place} style={tw`mt-auto`} />
  </TouchableOpacity>
)

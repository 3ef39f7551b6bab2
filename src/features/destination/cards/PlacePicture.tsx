import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ImgDetail } from '@/asset/images'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ImageAlt } from '@/widgets/images/ImageAlt'

interface Props extends Partial<Pick<DestinationRecord, 'main_image' | 'image_source'>> {
  style?: StyleProp<ViewStyle>
}

const sources: unknown[] = ['foursquare', 'kelvaro']

/** The picture of a place fills its frame; a source that the app does not know has none. */
export const PlacePicture = ({ main_image, image_source, style }: Props) => (
  <View style={[tw`overflow-hidden`, style]}>
    {main_image ? (
      <ImageAlt
        source={sources.includes(image_source) ? main_image : ImgDetail}
        style={tw`absolute inset-0`}
      />
    ) : (
      <Shimmer style={tw`fill`}>
        <Grey style="fill" />
      </Shimmer>
    )}
  </View>
)

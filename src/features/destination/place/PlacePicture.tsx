import { type StyleProp, View, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import type { PictureValue } from '@/widgets/images/files'
import { ImageAlt } from '@/widgets/images/ImageAlt'

interface Props {
  main_image?: PictureValue
  style?: StyleProp<ViewStyle>
}

/** The picture of a place, or a grey placeholder while there is none. */
export const PlacePicture = ({ main_image, style }: Props) => (
  <View style={[tw`overflow-hidden`, style]}>
    {main_image ? (
      <ImageAlt source={main_image} style={tw`absolute inset-0`} />
    ) : (
      <Shimmer style={tw`fill`}>
        <Grey style="fill" />
      </Shimmer>
    )}
  </View>
)

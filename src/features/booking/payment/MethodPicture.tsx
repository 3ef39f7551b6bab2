import { View } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ImageAlt } from '@/widgets/images/ImageAlt'

/** The logo of a bank, card or wallet. */
export const MethodPicture = ({ icon, icon_s3 }: { icon?: string; icon_s3?: string }) => (
  <View style={tw`rounded-1 border border-outline p-1`}>
    {icon || icon_s3 ? (
      <ImageAlt source={icon_s3} sourceAlt={icon} resizeMode="contain" style={{ width: 32, height: 16 }} />
    ) : (
      <Shimmer>
        <Grey style={{ width: 32, height: 16 }} />
      </Shimmer>
    )}
  </View>
)

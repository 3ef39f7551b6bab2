import { View } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { picture } from '../offer/ListCardExperiencePanel'

export const SkeletonLoading = () => (
  <Shimmer>
    {[1, 2, 3].map((card) => (
      <View key={card} style={tw`mb-6`}>
        <Grey style={picture} />
        <Grey style="mt-2 h-4 w-32 rounded-1" />
        <Grey style="mt-2 h-4 w-56 rounded-1" />
        <Grey style="mt-2 h-4 w-40 rounded-1" />
      </View>
    ))}
  </Shimmer>
)

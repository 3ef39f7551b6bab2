import { View } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'

export const VouchersPlaceholder = ({ cards = 3 }: { cards?: number }) => (
  <Shimmer>
    {Array.from({ length: cards }, (_, card) => (
      <View key={card} style={tw`mb-4 gap-4 rounded-4 border border-outline p-4`}>
        <Grey style="h-4 w-2/3 rounded-1" />
        <Grey style="h-6 w-1/2 rounded-1" />
        <Grey style="h-3 w-1/3 rounded-1" />
      </View>
    ))}
  </Shimmer>
)

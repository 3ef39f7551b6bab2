import { View } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'

/** Grey shapes in place of inputs and their labels while the values are loading. */
export const FieldsPlaceholder = ({ count }: { count: number }) => (
  <Shimmer style="gap-6">
    {Array.from({ length: count }, (_, i) => (
      <View key={i} style={tw`gap-2`}>
        <Grey style="h-4 w-2/5 rounded-1" />
        <Grey style="h-12 rounded-3" />
      </View>
    ))}
  </Shimmer>
)

import { View } from 'react-native'
import { tw } from '../../../theme'
import { Grey, Shimmer } from '../../../widgets'

export const VouchersPlaceholder = () => (
  <Shimmer>
    {[1, 2, 3].map((key) => (
      <View key={key} style={tw`mb-4 gap-4 rounded-4 border border-outline p-4`}>
        <Grey style="h-4 w-2/3 rounded-1" />
        <Grey style="h-6 w-1/2 rounded-1" />
        <Grey style="h-3 w-1/3 rounded-1" />
      </View>
    ))}
  </Shimmer>
)

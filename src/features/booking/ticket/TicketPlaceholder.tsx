import { View } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'

export const TicketPlaceholder = () => (
  <Shimmer>
    {[1, 2, 3].map((key) => (
      <View key={key} style={tw`mb-3 gap-4 rounded-4 border border-outline p-4`}>
        <Grey style="h-3 w-1/2 rounded-1" />
        <View style={tw`flex-row items-center gap-3`}>
          <Grey style="h-16 w-16 rounded-3" />
          <View style={tw`flex-1 gap-3`}>
            <Grey style="h-4 w-full rounded-1" />
            <Grey style="h-3 w-2/3 rounded-1" />
          </View>
        </View>
      </View>
    ))}
  </Shimmer>
)

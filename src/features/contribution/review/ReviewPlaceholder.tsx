import { View } from 'react-native'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'

/** Grey cards, shown while reviews load. */
export const ReviewPlaceholder = ({ cards = 3 }: { cards?: number }) => (
  <Shimmer>
    <View style={tw`gap-3`}>
      {Array.from({ length: cards }, (_, card) => (
        <View key={card} style={tw`gap-3 rounded-4 border border-black20 p-4`}>
          <View style={tw`flex-row items-center gap-3`}>
            <Grey style="h-9 w-9 rounded-full" />
            <View style={tw`gap-2`}>
              <Grey style="h-4 w-28 rounded-1" />
              <Grey style="h-3 w-40 rounded-1" />
            </View>
          </View>
          <Grey style="h-3 w-24 rounded-1" />
          <Grey style="h-9 w-full rounded-1" />
          <Grey style="h-6 w-32 rounded-3" />
        </View>
      ))}
    </View>
  </Shimmer>
)

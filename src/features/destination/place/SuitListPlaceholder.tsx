import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'

/** Two grey cards, shown while places load. */
export const SuitListPlaceholder = () => (
  <Shimmer style={tw`gap-5`}>
    <Grey style="h-[300px] rounded-4" />
    <Grey style="h-[300px] rounded-4" />
  </Shimmer>
)

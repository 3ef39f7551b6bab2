import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'

/** Two cards of places that are on their way. */
export const SuitListPlaceholder = () => (
  <Shimmer style={tw`gap-5`}>
    <Grey style="h-[300px] rounded-4" />
    <Grey style="h-[300px] rounded-4" />
  </Shimmer>
)

import { Grey, Shimmer } from '@/widgets/base/Shimmer'

/** Grey chips, shown while the options load. */
export const ChipsPlaceholder = () => (
  <Shimmer style="flex-row flex-wrap gap-2">
    {['w-24', 'w-32', 'w-28', 'w-36'].map((width) => (
      <Grey key={width} style={`h-9 rounded-full ${width}`} />
    ))}
  </Shimmer>
)

import { Grey, Shimmer } from '@/widgets/base/Shimmer'

/** Stands where chips to choose from will be. */
export const ChipsPlaceholder = () => (
  <Shimmer style="flex-row flex-wrap gap-2">
    {['w-24', 'w-32', 'w-28', 'w-36'].map((width) => (
      <Grey key={width} style={`h-9 rounded-full ${width}`} />
    ))}
  </Shimmer>
)

import { useWindowDimensions, View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewSummary } from '../records'

/** A destination's rating for each question, in one column instead of two if the font is much enlarged. */
export function ReviewCategoryCell({ data = [] }: { data?: ReviewSummary['detail'] }) {
  const { fontScale } = useWindowDimensions()
  if (!data.length) return null
  return (
    <View style={tw`flex-row flex-wrap gap-y-2`}>
      {data.map(({ id, label, rating_value, rating_limit }) => (
        <View key={id} style={[tw`w-1/2 flex-row items-center gap-2 pr-2`, { minWidth: 150 * fontScale }]}>
          <View style={tw`min-w-[52px] items-center rounded-full bg-blue10 px-2.5 py-1`}>
            <Typography type="xSmall-Semibold" color="blue50">{`${rating_value}/${rating_limit}`}</Typography>
          </View>
          <Typography type="xSmall-Regular" color="black50" containerStyle="flex-1">
            {label}
          </Typography>
        </View>
      ))}
    </View>
  )
}

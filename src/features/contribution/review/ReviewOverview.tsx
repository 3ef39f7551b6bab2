import { View } from 'react-native'
import { tw } from '@/theme'
import type { ReviewSummary } from '../records'
import { ReviewCategoryCell } from './ReviewCategoryCell'
import { ReviewRateCell } from './ReviewRateCell'

/** What travellers think of a destination, all in all. */
export const ReviewOverview = ({ total_rating, rating_text, detail }: ReviewSummary) => (
  <View style={tw`gap-4`}>
    <ReviewRateCell rate={total_rating} rateText={rating_text} />
    <ReviewCategoryCell data={detail} />
  </View>
)

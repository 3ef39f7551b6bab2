import { View } from 'react-native'
import { tw } from '@/theme'
import type { ReviewSummary } from '../records'
import { ReviewCategoryCell } from './ReviewCategoryCell'
import { ReviewRateCell } from './ReviewRateCell'

/** The average rating of a destination, in total and for each question. */
export const ReviewOverview = ({ total_rating, rating_text, detail }: ReviewSummary) => (
  <View style={tw`gap-4`}>
    <ReviewRateCell rate={total_rating} rateText={rating_text} />
    <ReviewCategoryCell data={detail} />
  </View>
)

import { useState } from 'react'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import type { RatedCategory } from '../records'
import { RatingQuestions } from '../writereview/RatingQuestions'
import { ReviewText } from '../writereview/ReviewText'
import { StepMarker } from '../writereview/StepMarker'
import { useRatings } from '../writereview/useRatings'

declare module '@/navigation/name' {
  interface RouteParams {
    /** What was seen goes out with what is written here. */
    [name.REQUEST_LIVE_MOMENT_RATING]: { onSend(full: { ratings: RatedCategory[]; text: string }): void }
  }
}

/** The live update becomes a review, with stars and words. */
export default function LiveMomentRating({ route }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT_RATING>) {
  const { questions, isComplete } = useRatings()
  const { categories, starsFor } = questions
  const [text, setText] = useState('')
  const onSend = () =>
    route.params.onSend({
      ratings: categories.map((category) => ({ ...category, rating_value: starsFor(category.rating_id) })),
      text,
    })
  return (
    <FormScreen button={{ text: translator.t('send_review'), disabled: !isComplete, onPress: onSend }}>
      <StepMarker step={2} />

      <RatingQuestions {...questions} />
      <ReviewText value={text} onChangeText={setText} />
    </FormScreen>
  )
}

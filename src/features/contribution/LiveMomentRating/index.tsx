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
    /** Sends the ratings and the text together with the photos of the first step. */
    [name.REQUEST_LIVE_MOMENT_RATING]: { onSend(full: { ratings: RatedCategory[]; text: string }): void }
  }
}

/** The second step of a live update: with ratings and a text it becomes a full review. */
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

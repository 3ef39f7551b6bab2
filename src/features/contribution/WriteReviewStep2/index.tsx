import { useState } from 'react'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import type { GivenRating } from '../records'
import { RatingQuestions } from '../writereview/RatingQuestions'
import { ReviewText } from '../writereview/ReviewText'
import { StepMarker } from '../writereview/StepMarker'
import { useRatings } from '../writereview/useRatings'

declare module '@/navigation/name' {
  interface RouteParams {
    /** Sends the ratings and the text together with what was entered in the first step. */
    [name.RATING]: { onSend(ratings: GivenRating[], text: string): void }
  }
}

/** The second step of reviewing a destination: stars and words. */
export default function WriteReviewStep2({ route }: ScreenProps<typeof name.RATING>) {
  const { questions, isComplete } = useRatings()
  const { categories, starsFor } = questions
  const [text, setText] = useState('')
  const [hasTried, setTried] = useState(false)
  function onSend() {
    if (!isComplete) return setTried(true)
    const ratings = categories.map(({ rating_id }) => ({ rating_id, rating_value: starsFor(rating_id) }))
    route.params.onSend(ratings, text)
  }
  return (
    <FormScreen
      button={{ text: translator.t('send_review'), disabled: !questions.load.isLoaded, onPress: onSend }}
    >
      <StepMarker step={2} />

      <RatingQuestions {...questions} showsMissing={hasTried} />
      <ReviewText value={text} onChangeText={setText} />
    </FormScreen>
  )
}

import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MissingFiles } from '../drafts/MissingFiles'
import { useLiveUpdate } from '../livemoment/useLiveUpdate'
import { RatingQuestions } from '../rating/RatingQuestions'
import { ReviewText } from '../rating/ReviewText'
import { StepMarker } from '../rating/StepMarker'
import { useRatings } from '../rating/useRatings'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REQUEST_LIVE_MOMENT_RATING]: { live_moment_id: number | string }
  }
}

/** The live update becomes a review, with stars and words. */
export default function LiveMomentRating({ route }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT_RATING>) {
  const { written, write, missing, send } = useLiveUpdate(route.params.live_moment_id, true)
  const { questions, isComplete } = useRatings(written.ratings, (ratings) => write({ ratings }))
  const { categories, starsFor } = questions
  if (missing) return <MissingFiles cropping {...missing} />
  return (
    <FormScreen
      button={{
        text: translator.t('send_review'),
        disabled: !categories.length || !isComplete,
        onPress: () =>
          send(categories.map((category) => ({ ...category, rating_value: starsFor(category.rating_id) }))),
      }}
    >
      <StepMarker step={2} />

      <RatingQuestions {...questions} />
      <ReviewText value={written.text} onChangeText={(text) => write({ text })} />
    </FormScreen>
  )
}

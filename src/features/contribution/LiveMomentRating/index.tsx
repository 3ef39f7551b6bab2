import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { liveMoment } from '../livemoment/actions'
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
  const dispatch = useDispatch()
  const reviewText = useSelector(selectors.liveMomentText)
  const given = useSelector((root: RootState) => root.live_moment.liveMomentRatings)
  const { questions, isComplete } = useRatings(given, (rating) => dispatch(liveMoment.setRating(rating)))
  const { categories, starsFor } = questions
  const { isBusy, progress, thanks, onSend } = useLiveUpdate({
    liveMomentId: route.params.live_moment_id,
    ratings: categories.map((category) => ({ ...category, rating_value: starsFor(category.rating_id) })),
    reviewText,
    isFullReview: '1',
  })
  return (
    <>
      <FormScreen
        button={{
          text: translator.t('send_review'),
          disabled: !categories.length || !isComplete,
          isLoading: isBusy,
          onPress: onSend,
        }}
        progress={progress}
      >
        <StepMarker step={2} />
        <RatingQuestions {...questions} />
        <ReviewText
          value={reviewText}
          onChangeText={(text) => dispatch(liveMoment.setReviewText({ text }))}
        />
      </FormScreen>
      {thanks}
    </>
  )
}

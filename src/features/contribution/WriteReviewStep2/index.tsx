import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MissingFiles } from '../drafts/MissingFiles'
import { RatingQuestions } from '../rating/RatingQuestions'
import { ReviewText } from '../rating/ReviewText'
import { StepMarker } from '../rating/StepMarker'
import { useWriteReviewStep2 } from './useWriteReviewStep2'

/** The second step of reviewing a destination: stars and words. */
export default function WriteReviewStep2({ route }: ScreenProps<typeof name.RATING>) {
  const { written, write, missing, questions, hasTried, onSend } = useWriteReviewStep2(route)
  if (missing) return <MissingFiles withVideo {...missing} />
  return (
    <FormScreen
      button={{
        text: translator.t('send_review'),
        disabled: !questions.load.isLoaded,
        onPress: onSend,
      }}
    >
      <StepMarker step={2} />

      <RatingQuestions {...questions} showsMissing={hasTried} />
      <ReviewText value={written.text} onChangeText={(text) => write({ text })} />
    </FormScreen>
  )
}

import { ImgSuccessReview } from '@/asset/images'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { RatingQuestions } from '../rating/RatingQuestions'
import { ReviewText } from '../rating/ReviewText'
import { StepMarker } from '../rating/StepMarker'
import { useWriteReviewStep2 } from './useWriteReviewStep2'

/** The second step of reviewing a destination: stars and words. */
export default function WriteReviewStep2() {
  const screen = useWriteReviewStep2()
  const { t } = translator
  return (
    <>
      <FormScreen
        button={{
          text: t('send_review'),
          disabled: !screen.questions.load.isLoaded,
          isLoading: screen.isBusy,
          onPress: screen.onSend,
        }}
        progress={screen.progress}
      >
        <StepMarker step={2} />
        <RatingQuestions {...screen.questions} showsMissing={screen.hasTried} />
        <ReviewText value={screen.text} onChangeText={screen.setText} />
      </FormScreen>
      <SuccessPopUpSheet
        ref={screen.successSheet}
        withCloseButton
        withImage
        successImage={ImgSuccessReview}
        title={t('review_success_sent')}
        desc={t('thanks_for_sharing_live_moment')}
        closeFnc={() => service.pop(2)}
      />
    </>
  )
}

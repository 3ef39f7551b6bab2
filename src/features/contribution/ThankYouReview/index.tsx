import { ImgSuccessReviewBox } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { ThankYou } from '../place/ThankYou'

/** Shown after a review that was written instead of adding a place, which existed already. */
export default function ThankYouReview() {
  const { t } = translator
  return (
    <ThankYou
      picture={ImgSuccessReviewBox}
      title={t('review_success_sent')}
      text={t('thank_you_your_contribution_helps_dovuzezez')}
      first={{ label: t('continue_exploring'), onPress: () => service.navigate(name.MAIN) }}
      second={{ label: t('add_place'), onPress: () => service.dispatch(reset([name.ADD_PLACE])) }}
    />
  )
}

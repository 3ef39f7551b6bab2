import { ImgSuccessReviewBox } from '@/asset/images'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'

export default function SuccessSubmitSuggestEdit() {
  const { t } = translator
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`items-center justify-center gap-4 px-8`}>
      <Image source={ImgSuccessReviewBox} resizeMode="contain" style={tw`h-[238px] w-[264px]`} />
      <Typography type="Heading2" role="heading" style="text-center">
        {t('review_submitted_successfully')}
      </Typography>
      <Typography color="black40" style="text-center">
        {t('thankyou_your_contribution_helps_dovuzezez')}
      </Typography>
    </ContainerScrollViewWrap>
  )
}

import { ImgSuccessRegis } from '@/asset/images'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import { resetToBusiness } from '../resetToBusiness'

/** Says that the experience was submitted, and that it is checked before travellers see it. */
export default function SuccessPageExperience() {
  const { t } = translator
  return (
    <FormScreen button={{ text: t('see_list_experience'), onPress: () => resetToBusiness() }}>
      <Image
        source={ImgSuccessRegis}
        resizeMode="contain"
        style={tw`mt-[123px] h-[253px] w-full`}
        aria-hidden
      />
      <Typography type="Heading3" role="heading" style="text-center" containerStyle="mt-6">
        {t('label_success_add_experience')}
      </Typography>
      <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="mt-3">
        {t('desc_success_add_experience')}
      </Typography>
    </FormScreen>
  )
}

import { Image } from 'react-native'
import { ImgSuccessSuit } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'

/** Shown after a link has reactivated a suspended account. */
export default function StepSuccessReactivate() {
  const { t } = translator
  return (
    <FormScreen
      scrollViewStyle={tw`items-center justify-center`}
      button={{ text: t('login'), onPress: () => service.dispatch(reset([name.LOGIN])) }}
    >
      <Image
        source={ImgSuccessSuit}
        resizeMode="contain"
        style={tw`h-60 max-h-[480px] w-full max-w-[375px] grow`}
        aria-hidden
      />
      <Typography type="Heading2" style="text-center" containerStyle="mt-[22px]" role="heading">
        {t('yeay_your_account_has_been_reactivated')}
      </Typography>
      <Typography color="black40" style="text-center" containerStyle="mt-2">
        {t('prepare_to_explore_experience')}
      </Typography>
    </FormScreen>
  )
}

import { Image, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ImgSuccessSuit } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Typography } from '@/widgets/text/Typography'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SUCCESS_SUIT]: { mood_id?: number }
  }
}

/** Says that the recommendations are ready. */
export default function SuccessSuit() {
  const isLogin = useSelector(selectors.isLogin)
  const { t } = translator
  return (
    <ContainerSafeAreaViewWrap>
      <Image source={ImgSuccessSuit} resizeMode="contain" style={tw`flex-1 w-full`} aria-hidden />
      <View style={tw`gap-3 p-5`}>
        <Typography type="Heading2" style="text-center" role="heading">
          {t('you_got_suit_result')}
        </Typography>
        <Typography color="black50" style="text-center" containerStyle="mb-4">
          {t('you_got_suit_result_desc')}
        </Typography>
        <Button text={t('see_suit')} onPress={() => service.navigate(name.LIST_SUIT, { screen: '' })} />
        {!isLogin && (
          <TextButton
            text={t('login_with_account')}
            textStyle={tw`font-poppinsSemibold text-blue`}
            onPress={() => service.navigate(name.LOGIN)}
          />
        )}
      </View>
    </ContainerSafeAreaViewWrap>
  )
}

import { Image } from 'react-native'
import { ImgActiveLocation } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import { useHomeForLink } from '../useHomeForLink'
import { useActiveLocation } from './useActiveLocation'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ACTIVE_LOCATION]: { isSkip?: boolean; mood_id?: number }
  }
}

/** Asks for the traveller's position, so that nearby places can be recommended. */
export default function ActiveLocation({ route }: ScreenProps<typeof name.ACTIVE_LOCATION>) {
  const { isReading, activate, reject } = useActiveLocation(route.params?.isSkip)
  const { t } = translator
  useHomeForLink()
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`justify-center`}
      ListFooterComponent={
        <FormFooter>
          <Button text={t('active_location')} isLoading={isReading} onPress={activate} />
          <ButtonNew mode="ghost" containerStyle="mt-3" onPress={reject}>
            {t('reject')}
          </ButtonNew>
        </FormFooter>
      }
    >
      <Typography type="Heading2" style="text-center" role="heading">
        {t('active_location_label')}
      </Typography>
      <Image source={ImgActiveLocation} resizeMode="contain" style={tw`my-8 h-[230px] w-full`} aria-hidden />
      <Typography color="black50" style="text-center">
        {t('active_location_desc')}
      </Typography>
    </ContainerScrollViewWrap>
  )
}

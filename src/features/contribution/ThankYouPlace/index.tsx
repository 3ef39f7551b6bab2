import { ImgSuccessRegis } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { ThankYou } from '../place/ThankYou'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.THANK_YOU_PLACE]: { data: { place_id: number } }
  }
}

/** Shown after a place has been added. */
export default function ThankYouPlace({ route }: ScreenProps<typeof name.THANK_YOU_PLACE>) {
  const { place_id } = route.params.data
  const { t } = translator
  return (
    <ThankYou
      picture={ImgSuccessRegis}
      title={t('thank_you_place_was_added_successfully')}
      text={t('label_desc_thankyou')}
      first={{
        label: t('view_added_places'),
        onPress: () => service.dispatch(reset([name.DETAIL_SUIT, { place_id }])),
      }}
      second={{ label: t('label_continie'), onPress: () => service.navigate(name.MAIN) }}
    />
  )
}

import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { PlaceSeen } from '../writereview/PlaceSeen'
import { useLiveUpdate } from './useLiveUpdate'

/** Answers another traveller's request for a live moment: photos of the place, and how crowded it is. */
export default function RequestLiveMoment({ route }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT>) {
  const { place, isComplete, onSend, onFullReview } = useLiveUpdate(route)
  const { t } = translator
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FormFooter>
          <Button text={t('send_live_update')} disabled={!isComplete} onPress={onSend} />
          <TextButton
            text={t('add_full_review')}
            disabled={!isComplete}
            style={[tw`mt-1`, !isComplete && tw`opacity-24`]}
            textStyle={tw`font-poppinsSemibold text-blue`}
            onPress={onFullReview}
          />
        </FormFooter>
      }
    >
      <PlaceSeen cropping {...place} place_id={route.params.place_id} />
    </ContainerScrollViewWrap>
  )
}

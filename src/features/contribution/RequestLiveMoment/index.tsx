import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { MissingFiles } from '../drafts/MissingFiles'
import { useLiveUpdate } from '../livemoment/useLiveUpdate'
import { AmenityChoice } from '../rating/AmenityChoice'
import { CrowdChoice } from '../rating/CrowdChoice'
import { Heading } from '../rating/Heading'
import { ReviewedPlace } from '../rating/ReviewedPlace'
import { StepMarker } from '../rating/StepMarker'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REQUEST_LIVE_MOMENT]: { live_moment_id: number | string; place_id: number | string }
  }
}

/** Somebody wants to know how a place is right now, and the traveller is there. */
export default function RequestLiveMoment({ route }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT>) {
  const { live_moment_id, place_id } = route.params
  const { written, write, missing, send } = useLiveUpdate(live_moment_id)
  const { media, level, amenities } = written
  const isComplete = media.length > 0 && level > 0 && amenities.length > 0
  const { t } = translator
  if (missing) return <MissingFiles cropping {...missing} />
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FormFooter>
          <Button text={t('send_live_update')} disabled={!isComplete} onPress={() => send()} />
          <TextButton
            text={t('add_full_review')}
            disabled={!isComplete}
            style={[tw`mt-1`, !isComplete && tw`opacity-24`]}
            textStyle={tw`font-poppinsSemibold text-blue`}
            onPress={() => service.push(name.REQUEST_LIVE_MOMENT_RATING, { live_moment_id })}
          />
        </FormFooter>
      }
    >
      <StepMarker step={1} />
      <ReviewedPlace place_id={place_id} />
      <View style={tw`mt-5 h-px bg-outline`} />

      <Heading aside={`${media.length} /10 ${t('photos')}`}>
        {t('write_review_share_your_photo_here')}
      </Heading>
      <MediaInput cropping inOrder media={media} onChange={(next) => write({ media: next })} />
      <CrowdChoice
        isCrowded={level ? level === 3 : undefined}
        onChange={(isCrowded) => write({ level: isCrowded ? 3 : 1 })}
      />
      <AmenityChoice chosen={amenities} onChange={(chosen) => write({ amenities: chosen })} />
    </ContainerScrollViewWrap>
  )
}

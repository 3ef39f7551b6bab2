import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { UploadProgress } from '@/widgets/media/UploadProgress'
import { AmenityChoice } from '../rating/AmenityChoice'
import { CrowdChoice } from '../rating/CrowdChoice'
import { Heading } from '../rating/Heading'
import { ReviewedPlace } from '../rating/ReviewedPlace'
import { StepMarker } from '../rating/StepMarker'
import { useRequestLiveMoment } from './useRequestLiveMoment'

/** Somebody wants to know how a place is right now, and the traveller is there. */
export default function RequestLiveMoment({ route }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT>) {
  const { media, level, canSend, isBusy, progress, thanks, ...screen } = useRequestLiveMoment(route)
  const { t } = translator
  return (
    <>
      <ContainerScrollViewWrap
        ListFooterComponent={
          <FormFooter>
            {progress && <UploadProgress {...progress} />}
            <Button
              text={t('send_live_update')}
              disabled={!canSend}
              isLoading={isBusy}
              onPress={screen.onSend}
            />
            <TextButton
              text={t('add_full_review')}
              disabled={!canSend || isBusy}
              style={[tw`mt-1`, !canSend && tw`opacity-24`]}
              textStyle={tw`font-poppinsSemibold text-blue`}
              onPress={screen.onFullReview}
            />
          </FormFooter>
        }
      >
        <StepMarker step={1} />
        <ReviewedPlace />
        <View style={tw`mt-5 h-px bg-outline`} />
        <Heading aside={`${media.length} /10 ${t('photos')}`}>
          {t('write_review_share_your_photo_here')}
        </Heading>
        <MediaInput cropping inOrder media={media} onChange={screen.setMedia} />
        <CrowdChoice isCrowded={level ? level === 3 : undefined} onChange={screen.setCrowded} />
        <AmenityChoice chosen={screen.amenities} onChange={screen.setAmenities} />
      </ContainerScrollViewWrap>
      {thanks}
    </>
  )
}

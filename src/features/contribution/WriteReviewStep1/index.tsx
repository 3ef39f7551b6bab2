import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { MissingFiles } from '../drafts/MissingFiles'
import { AmenityChoice } from '../rating/AmenityChoice'
import { CrowdChoice } from '../rating/CrowdChoice'
import { Heading } from '../rating/Heading'
import { ReviewedPlace } from '../rating/ReviewedPlace'
import { StepMarker } from '../rating/StepMarker'
import { useWriteReviewStep1 } from './useWriteReviewStep1'

/** The first step of reviewing a destination: what it looked like. */
export default function WriteReviewStep1({ route }: ScreenProps<typeof name.WRITE_REVIEW>) {
  const { written, write, missing, onNext } = useWriteReviewStep1(route)
  const { media, level, amenities } = written
  const { t } = translator
  if (missing) return <MissingFiles withVideo {...missing} />
  return (
    <FormScreen button={{ text: t('next'), disabled: !media.length || !level, onPress: onNext }}>
      <StepMarker step={1} />
      <ReviewedPlace {...route.params} />
      <View style={tw`mt-5 h-px bg-outline`} />

      <Heading aside={`${media.length} /10 ${t('photos')}`}>
        {t('write_review_share_your_photo_here')}
      </Heading>
      <MediaInput withVideo inOrder media={media} onChange={(next) => write({ media: next })} />
      <CrowdChoice
        isCrowded={level ? level === 3 : undefined}
        onChange={(isCrowded) => write({ level: isCrowded ? 3 : 1 })}
      />
      <AmenityChoice chosen={amenities} onChange={(chosen) => write({ amenities: chosen })} />
    </FormScreen>
  )
}

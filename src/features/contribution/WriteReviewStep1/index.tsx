import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { AmenityChoice } from '../rating/AmenityChoice'
import { CrowdChoice } from '../rating/CrowdChoice'
import { Heading } from '../rating/Heading'
import { ReviewedPlace } from '../rating/ReviewedPlace'
import { StepMarker } from '../rating/StepMarker'
import { writereview } from '../writereview/actions'
import { useWriteReviewStep1 } from './useWriteReviewStep1'

/** The first step of reviewing the destination that is open: what it looked like. */
export default function WriteReviewStep1() {
  const { media, level, amenities, setAmenities, onNext } = useWriteReviewStep1()
  const dispatch = useDispatch()
  const { t } = translator
  return (
    <FormScreen button={{ text: t('next'), disabled: !media.media.length || !level, onPress: onNext }}>
      <StepMarker step={1} />
      <ReviewedPlace />
      <View style={tw`mt-5 h-px bg-outline`} />
      <Heading aside={`${media.media.length} /10 ${t('photos')}`}>
        {t('write_review_share_your_photo_here')}
      </Heading>
      <MediaInput withVideo inOrder {...media} />
      <CrowdChoice
        isCrowded={level ? level === 3 : undefined}
        onChange={(isCrowded) => dispatch(writereview.setCrowdLevel({ level: isCrowded ? 3 : 1 }))}
      />
      <AmenityChoice chosen={amenities} onChange={setAmenities} />
    </FormScreen>
  )
}

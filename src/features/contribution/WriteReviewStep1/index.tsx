import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PlaceSeen } from '../writereview/PlaceSeen'
import { useWriteReviewStep1 } from './useWriteReviewStep1'

/** The first step of reviewing a destination: what it looked like. */
export default function WriteReviewStep1({ route }: ScreenProps<typeof name.WRITE_REVIEW>) {
  const { onNext, ...place } = useWriteReviewStep1(route)
  const { media, level } = place.seen
  return (
    <FormScreen button={{ text: translator.t('next'), disabled: !media.length || !level, onPress: onNext }}>
      <PlaceSeen withVideo {...place} {...route.params} />
    </FormScreen>
  )
}

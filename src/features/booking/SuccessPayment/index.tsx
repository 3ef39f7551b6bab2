import { ImgSuccessPayment1 } from '@/asset/images'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { Typography } from '@/widgets/text/Typography'
import { ResultScreen, useOutcome } from '../order/ResultScreen'

export default function SuccessPayment({ route }: ScreenProps<typeof name.SUCCESS_PAYMENT>) {
  const result = useOutcome()
  const isReschedule = route.params?.isReschedule
  return (
    <ResultScreen
      result={result}
      picture={ImgSuccessPayment1}
      title={translator.tCA('payment_successful')}
      isReschedule={isReschedule}
    >
      <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="-mt-4 mb-6">
        {result.created_at_format}
      </Typography>
    </ResultScreen>
  )
}

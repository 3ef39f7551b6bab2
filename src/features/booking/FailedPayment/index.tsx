import { View } from 'react-native'
import { ImgFailedPayment1 } from '@/asset/images'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { ResultScreen, useOutcome } from '../order/ResultScreen'

export default function FailedPayment({ route }: ScreenProps<typeof name.FAILED_PAYMENT>) {
  const result = useOutcome()
  const { t, tCA } = translator
  return (
    <ResultScreen
      result={result}
      picture={ImgFailedPayment1}
      title={tCA('payment_failed')}
      isReschedule={route.params?.isReschedule}
    >
      <View style={tw`mb-6 gap-1 rounded-3 bg-black10 p-4`}>
        <Typography type="Small-Regular" style="text-center">
          {t('automatically_canceled')}
        </Typography>
        <Typography type="Small-Semibold" style="text-center">
          {result.created_at_format}
        </Typography>
      </View>
    </ResultScreen>
  )
}

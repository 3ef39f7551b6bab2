import { View } from 'react-native'
import { ImgFailedPayment1 } from '@/asset/images'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { ResultScreen, useOutcome } from '../results/ResultScreen'

export default function FailedPayment({ route }: ScreenProps<typeof name.FAILED_PAYMENT>) {
  const result = useOutcome()
  const isReschedule = route.params?.isReschedule
  // Who didn't pay in time lost it then, not when they ordered.
  const hasRunOut = Number(result.expired_at_timestamp) * 1000 < Date.now()
  const { t, tCA } = translator
  return (
    <ResultScreen
      result={result}
      picture={ImgFailedPayment1}
      title={tCA('payment_failed')}
      isReschedule={isReschedule}
    >
      <View style={tw`mb-6 gap-1 rounded-3 bg-black10 p-4`}>
        <Typography type="Small-Regular" style="text-center">
          {t(isReschedule ? 'only_new_date_canceled' : 'automatically_canceled')}
        </Typography>
        <Typography type="Small-Semibold" style="text-center">
          {hasRunOut ? result.expired_at_format : result.created_at_format}
        </Typography>
        <Typography type="xSmall-Regular" style="text-center" containerStyle="mt-2">
          {t('funds_have_been_forward_reject')}
        </Typography>
      </View>
    </ResultScreen>
  )
}

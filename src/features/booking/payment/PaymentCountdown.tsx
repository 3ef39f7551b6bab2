import dayjs from 'dayjs'
import { Fragment } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { useTimer } from '@/utilities/hooks'
import { Typography } from '@/widgets/text/Typography'

const two = (count: number) => String(Math.floor(count)).padStart(2, '0')

/** Hours, minutes and seconds. A whole day shows as 24 hours. */
export const clockParts = (seconds: number) => [
  two(seconds / 3600),
  two((seconds / 60) % 60),
  two(seconds % 60),
]

interface Props {
  /** The deadline as a text, if the server has sent one. */
  text?: string
  /** A Unix time in seconds. */
  deadline?: number
}

/** How much time is left to pay. */
export function PaymentCountdown({ text, deadline = 0 }: Props) {
  const left = useTimer(Math.round(deadline - Date.now() / 1000), deadline)
  return (
    <View style={tw`items-center gap-1 rounded-3 bg-black10 p-4`}>
      <Typography type="Small-Regular" style="text-center">
        {translator.t('please_complete_payment_before')}
      </Typography>
      <Typography type="Small-Semibold" style="text-center">
        {text || dayjs.unix(deadline).format('dddd, D MMMM YYYY, HH:mm')}
      </Typography>
      <View
        role="timer"
        accessibilityLabel={clockParts(left).join(':')}
        style={tw`mt-2 flex-row items-center gap-2`}
      >
        {clockParts(left).map((part, i) => (
          <Fragment key={i}>
            {i > 0 && (
              <Typography type="Body-Semibold" color="red50">
                :
              </Typography>
            )}
            <Typography
              type="Body-Semibold"
              color="white"
              style="text-center"
              containerStyle="min-w-10 rounded-2 bg-red50 px-2 py-1"
            >
              {part}
            </Typography>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

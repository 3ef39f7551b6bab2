import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

/** A paid order is no ticket yet. Who only moves one keeps the old one, and most of the money stays with it. */
export function AwaitingConfirmation({ isReschedule }: { isReschedule?: boolean }) {
  const { t, tCA } = translator
  return (
    <View style={tw`gap-1 rounded-3 bg-black10 p-4`}>
      <Typography type="Small-Semibold">{tCA('waiting_for_organizer_confirm')}</Typography>
      <Typography type="xSmall-Regular">
        {t(isReschedule ? 'old_ticket_counts_until_then' : 'money_returns_unless_confirmed')}
      </Typography>
    </View>
  )
}

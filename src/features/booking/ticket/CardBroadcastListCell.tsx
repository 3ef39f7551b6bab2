import { View } from 'react-native'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { TicketBroadcast } from '../records'

/** The beginning of an announcement; a tap opens the whole text. */
export function CardBroadcastListCell({ data }: { data: TicketBroadcast }) {
  const { broadcast_id, title, created_at_format, description, is_read } = data
  const { tCA } = translator
  return (
    <TouchableOpacity
      style={tw`mb-3`}
      boxProps={{ style: tw`gap-1 rounded-3 border border-outline bg-white p-4` }}
      onPress={() => service.push(name.BROADCAST_TICKET_DETAIL, { broadcastId: broadcast_id })}
    >
      <View style={tw.style('gap-1', is_read && 'opacity-50')}>
        {!is_read && (
          <Typography
            type="xSmall-Semibold"
            color="white"
            containerStyle="mb-1 self-start rounded-full bg-yellow50 px-3 py-0.5"
          >
            {tCA('new')}
          </Typography>
        )}
        <Typography type="Small-Semibold" numberOfLines={2}>
          {title}
        </Typography>
        <Typography type="xSmall-Regular" color="black40">
          {created_at_format}
        </Typography>
        <Typography type="Small-Regular" numberOfLines={4} containerStyle="mt-1">
          {description}
        </Typography>
      </View>
      <Typography type="Small-Semibold" color="blue50">
        {tCA('see_more')}
      </Typography>
    </TouchableOpacity>
  )
}

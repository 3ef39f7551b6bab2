import { View } from 'react-native'
import { IcPerson } from '@/asset/icons/people'
import { CardAction } from '@/features/business/orders/CardAction'
import type { BookedSlot } from '@/features/experience/records'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  month?: string
  date?: string
  title?: string
  desc?: string
  slot?: BookedSlot[]
  /** A storage key. */
  image?: string
  type?: 'online' | 'offline'
  onPressLink?(): void
  onPressOrder?(): void
  onPressReschedule?(): void
}

/** A day on which guests come to an experience: its slots, and buttons for link, orders and rescheduling. */
export function CardAgendaCell({
  month,
  date,
  title,
  desc,
  slot = [],
  image,
  type = 'online',
  ...on
}: Props) {
  const { t, tCA } = translator
  return (
    <View
      {...groupLabel(`${date} ${month}, ${title}`)}
      style={tw`mb-3 gap-4 rounded-4 border border-outline bg-white p-4`}
    >
      <View style={tw`flex-row items-center gap-3`}>
        <View style={tw`min-w-11 items-center`}>
          <Typography type="xSmall-Regular" color="black40">
            {month}
          </Typography>
          <Typography type="Heading2" color="blue50">
            {date}
          </Typography>
        </View>
        <ImageAlt source={image} style={{ width: 53, height: 53, borderRadius: 8 }} />
        <View style={tw`flex-1 gap-0.5`}>
          <Typography type="Small-Semibold" numberOfLines={2}>
            {title}
          </Typography>
          <Typography type="xSmall-Regular" color="black40">
            {desc}
          </Typography>
        </View>
      </View>
      <View style={tw`gap-2`}>
        <Typography type="xSmall-Semibold">{t('slots_filled')}</Typography>
        <View style={tw`flex-row flex-wrap gap-2`}>
          {slot.map(({ slot_id, open_time, close_time, total_booked, quota }) => (
            <View
              key={slot_id}
              style={tw`flex-row flex-wrap items-center gap-2 rounded-2 border border-outline px-3 py-2`}
            >
              <Typography type="xSmall-Regular">{`${open_time} - ${close_time}`}</Typography>
              <View style={tw`flex-row items-center gap-1 rounded-full bg-blue10 px-2 py-0.5`}>
                <IcPerson width={12} height={12} />
                <Typography type="xSmall-Semibold">{total_booked}</Typography>
                <Typography type="xSmall-Regular">{`/ ${quota}`}</Typography>
              </View>
            </View>
          ))}
        </View>
      </View>
      <View style={tw`flex-row flex-wrap gap-2.5`}>
        <CardAction
          onlyBorder
          text={t(type === 'online' ? 'manage_url' : 'manage_meeting_point')}
          onPress={on.onPressLink}
        />
        <CardAction text={t('see_list_order')} onPress={on.onPressOrder} />
        <CardAction onlyBorder isWide text={tCA('reschedule')} onPress={on.onPressReschedule} />
      </View>
    </View>
  )
}

import { View } from 'react-native'
import type { BroadcastView } from '@/features/business/dashboard/records'
import { CardAction } from '@/features/business/orders/CardAction'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { Typography } from '@/widgets/text/Typography'
import { BroadcastDay, BroadcastExperiences } from '../broadcast/summary'

export function BroadcastPanel({ data, onRefresh }: { data: BroadcastView; onRefresh(): void }) {
  const { broadcast_group } = data
  const { t } = translator
  return (
    <View {...groupLabel(data.title)} style={tw`mb-3 rounded-3 border border-outline bg-white p-4`}>
      <BroadcastDay>{data.broadcast_date}</BroadcastDay>
      <BroadcastExperiences experiences={data.experiences} />
      <Typography type="xSmall-Regular" color="black40" containerStyle="pt-3">
        {t('broadcast_message')}
      </Typography>
      <Typography type="Small-Semibold" containerStyle="pt-1">
        {data.title}
      </Typography>
      <Typography type="Small-Regular">{data.description}</Typography>
      <View style={tw`flex-row flex-wrap gap-2.5 pt-4`}>
        <CardAction
          onlyBorder
          text={t('edit_broadcast')}
          onPress={() => service.push(name.BROADCAST_STEP_1, { screen: 'broadcast', broadcast_group })}
        />
        <CardAction
          text={t('viewMore')}
          onPress={() => service.navigate(name.DETAIL_BROADCAST, { broadcast_group, cb: onRefresh })}
        />
      </View>
    </View>
  )
}

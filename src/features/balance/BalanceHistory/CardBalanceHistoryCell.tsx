import { View } from 'react-native'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { BalanceHistoryItem } from '../records'

const leaving = ['withdraw', 'withdrawal_fee', 'purchase']

interface Props {
  data: BalanceHistoryItem
  index: number
}

/** A row of the balance history. No line separates a withdrawal from its fee, which stands above it. */
export function CardBalanceHistoryCell({ data, index }: Props) {
  const { balance_id: balanceId, balance_type, thumbnail } = data
  const isFee = balance_type === 'withdrawal_fee'
  const isWithdrawal = balance_type === 'withdraw'
  return (
    <View style={[tw`mx-5`, index > 0 && !isWithdrawal && tw`border-t border-outline`]}>
      <TouchableOpacity
        onPress={() => {
          if (!isFee) service.push(name.BALANCE_HISTORY_DETAIL, { balanceId })
        }}
        boxProps={{ style: [tw`min-h-11 flex-row gap-3 pb-4`, !isWithdrawal && tw`pt-4`] }}
      >
        {thumbnail ? (
          <ImageAlt source={thumbnail} resizeMode="cover" style={picture} />
        ) : (
          <Shimmer>
            <Grey style={picture} />
          </Shimmer>
        )}
        <View style={tw`flex-1 gap-0.5`}>
          <Typography type="Small-Semibold" numberOfLines={2}>
            {data.title}
          </Typography>
          {!isFee && !!data.subtitle && (
            <Typography type="xSmall-Regular" color="black40" numberOfLines={2}>
              {data.subtitle}
            </Typography>
          )}
          <Typography type="xSmall-Regular" color="black40">
            {data.transaction_date}
          </Typography>
        </View>
        <View style={tw`max-w-2/5 items-end gap-0.5`}>
          <Typography
            type="Small-Semibold"
            color={leaving.includes(balance_type) ? 'red50' : 'green60'}
            style="text-right"
          >
            {[data.sign, data.nominal_format].join(' ').trim()}
          </Typography>
          <Typography type="xSmall-Regular" color="black40" style="text-right">
            {data.balance_name}
          </Typography>
        </View>
      </TouchableOpacity>
    </View>
  )
}

const picture = { width: 32, height: 32, borderRadius: 8 }

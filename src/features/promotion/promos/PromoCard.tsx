import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { periodOf } from '@/utilities/time'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { DirectDiscount } from '../business/records'
import { type PromoRow, PromoTicket } from './PromoTicket'

interface Props {
  item: DirectDiscount
  onPressSettings(rule_id: number): void
}

/** A direct discount in the list of its business. */
export function PromoCard({ item, onPressSettings }: Props) {
  const { tCA } = translator
  const { thumbnail, name } = item.experience
  const discount: PromoRow[] =
    item.discount_type === 'Fixed'
      ? [[tCA('fixed_cut'), item.discount_amount_format]]
      : [
          [tCA('percentage_cut'), `${item.discount_amount}%`],
          [tCA('maximum_cut'), item.maximum_discount_format],
        ]
  return (
    <PromoTicket
      name={item.name}
      status={item.status}
      onPressSettings={() => onPressSettings(item.rule_id)}
      rows={[
        [tCA('period'), periodOf(item.from_date, item.to_date)],
        ...discount,
        [tCA('used_promo'), item.time_used],
      ]}
      about={
        <View style={tw`mt-3 flex-row items-center gap-3`}>
          {thumbnail ? (
            <ImageAlt source={thumbnail} style={tw`h-[50px] w-[50px] rounded-3`} />
          ) : (
            <Shimmer>
              <Grey style="h-[50px] w-[50px] rounded-3" />
            </Shimmer>
          )}
          <Typography type="Small-Regular" numberOfLines={2} containerStyle="flex-1">
            {name}
          </Typography>
        </View>
      }
    />
  )
}

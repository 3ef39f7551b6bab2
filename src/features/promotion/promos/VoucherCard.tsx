import { translator } from '@/i18n'
import { tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { periodOf } from '@/utilities/time'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { quotaText } from '@/widgets/sheets/DetailSheet'
import { Typography } from '@/widgets/text/Typography'
import type { PromoVoucher } from '../business/records'
import { type PromoRow, PromoTicket } from './PromoTicket'

interface Props {
  item: PromoVoucher
  onPressSettings(rule_id: number): void
  onPressOpenDetail(rule_id: number): void
}

/** A voucher in the list of its business. */
export function VoucherCard({ item, onPressSettings, onPressOpenDetail }: Props) {
  const { t, tCA } = translator
  const { rule_id } = item
  const period: PromoRow = [tCA('period'), periodOf(item.from_date, item.to_date)]
  const rest: PromoRow[] =
    item.discount_type === 'Fixed'
      ? [
          [tCA('fixed_cut'), toIDR(item.discount_amount, true)],
          period,
          [tCA('remaining_quota'), quotaText(item)],
        ]
      : [
          [tCA('percentage_cut'), `${item.discount_amount}%`],
          [tCA('maximal_cut'), item.maximum_discount_format],
          period,
        ]
  return (
    <PromoTicket
      name={item.name}
      status={item.status}
      onPressSettings={() => onPressSettings(rule_id)}
      rows={[[tCA('voucher_code'), item.coupon_code], ...rest]}
    >
      <TouchableOpacity
        accessibilityLabel={`${t('see_more')} ${item.name}`}
        hitSlop={10}
        style={tw`mt-2 self-start`}
        onPress={() => onPressOpenDetail(rule_id)}
      >
        <Typography type="xSmall-Semibold" color="blue50" style="underline">
          {t('see_more')}
        </Typography>
      </TouchableOpacity>
    </PromoTicket>
  )
}

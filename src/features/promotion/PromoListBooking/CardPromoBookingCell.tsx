import type { ComponentType } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcMoneyBill } from '@/asset/icons/orders'
import { IcTime } from '@/asset/icons/places'
import type { Voucher } from '@/features/booking/voucher/records'
import { translator } from '@/i18n'
import { isVoucherSelectedById } from '@/state/globalSelectors'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { TicketPart, TicketPerforation } from '@/widgets/cells/TicketCard'
import { Typography } from '@/widgets/text/Typography'

const plain = { ground: 'white', edge: 'outline', dashes: 'black20' } as const
const highlighted = { ground: 'blue10', edge: 'blue50', dashes: 'black40' } as const

interface Props {
  voucher: Voucher
  canUse: boolean
  onPress(): void
}

/** A voucher that an order may use, or one that does not fit it. */
export function CardPromoBookingCell({ voucher, canUse, onPress }: Props) {
  const isMarked = useSelector(isVoucherSelectedById(voucher.coupon_id)) && canUse
  const { t, tCA } = translator
  const { name, payment_method = [], minimum_purchase, to_date } = voucher
  const discountField =
    voucher.discount_type === 'Fixed' ? 'discount_amount_format' : 'maximum_discount_format'
  const { dashes, ...paper } = isMarked ? highlighted : plain
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={isMarked}
      disabled={!canUse}
      style={[tw`mb-4`, !canUse && tw`opacity-50`]}
      onPress={onPress}
    >
      <TicketPart end="top" {...paper}>
        <Typography type="Body" numberOfLines={2}>
          {`${name} ${voucher[discountField]}`}
        </Typography>
        {payment_method.length > 0 && (
          <Line icon={IcMoneyBill} text={`${tCA('payment_only')} ${payment_method[0]!.name}`} />
        )}
        {!!minimum_purchase && (
          <Line icon={IcMoneyBill} text={`${tCA('minimum_purchase2')} ${voucher.minimum_purchase_format}`} />
        )}
      </TicketPart>
      <TicketPerforation {...paper} dashes={dashes} />
      <TicketPart end="bottom" {...paper}>
        <View style={tw`-mt-2 flex-row items-center justify-between gap-3`}>
          <View style={tw`flex-1`}>
            {!!to_date && <Line icon={IcTime} text={`${t('end_of')} ${to_date}`} />}
          </View>
          <Typography type="Small-Semibold" color="blue50" containerStyle="mt-2">
            {isMarked ? tCA('use_later') : t('use')}
          </Typography>
        </View>
      </TicketPart>
    </TouchableOpacity>
  )
}

const Line = ({ icon: Icon, text }: { icon: ComponentType<any>; text: string }) => (
  <View style={tw`mt-2 flex-row items-center gap-2`}>
    <Icon width={20} height={20} />
    <Typography type="xSmall-Regular" numberOfLines={2} containerStyle="flex-1">
      {text}
    </Typography>
  </View>
)

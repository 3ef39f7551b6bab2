import { Fragment } from 'react'
import { View } from 'react-native'
import { IcInfo } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { type ColorName, colors, tw } from '@/theme'
import { DashedLine } from '@/widgets/base/DashedLine'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { BookingItem, PaymentDetail } from '../records'
import { type Amounts, type Line, priceGroups } from './prices'

interface PriceBlockProps extends Amounts {
  withInfo?: boolean
  onPressInfo?(): void
  withoutBorderBottom?: boolean
  /** Darker labels. */
  isConfirm?: boolean
}

/** What an order costs: every amount comes from the server, ready to be shown. */
export function PaymentDetailOrderCell({ withInfo, onPressInfo, ...props }: PriceBlockProps) {
  const { withoutBorderBottom, isConfirm, ...amounts } = props
  const { t, tCA } = translator
  return (
    <View style={[tw`gap-3 py-5`, !withoutBorderBottom && tw`border-b border-outline`]}>
      <View style={tw`flex-row items-center justify-between`}>
        <Typography type="Body-Semibold" role="heading" containerStyle="shrink">
          {tCA('payment_detail')}
        </Typography>
        {withInfo && (
          <TouchableOpacity
            accessibilityLabel={t('fees_charged_to_dovuzezez')}
            hitSlop={12}
            onPress={() => onPressInfo?.()}
          >
            <IcInfo width={20} height={20} fill={colors.blue50} />
          </TouchableOpacity>
        )}
      </View>
      {priceGroups(amounts).map((lines, i) => (
        <Fragment key={i}>
          {i > 0 && <DashedLine />}
          {lines.map((line) => (
            <PriceLine key={line.label} {...line} quiet={isConfirm ? 'black60' : 'black40'} />
          ))}
        </Fragment>
      ))}
    </View>
  )
}

function PriceLine({ label, value, weight = 'quiet', color, quiet }: Line & { quiet: ColorName }) {
  const type = { quiet: 'Small-Regular', total: 'Small-Semibold', bill: 'Body-Semibold' } as const
  return (
    <View style={tw`flex-row items-start justify-between gap-4`}>
      <Typography
        type={type[weight]}
        color={color ?? (weight === 'quiet' ? quiet : 'black60')}
        containerStyle="flex-1"
      >
        {label}
      </Typography>
      <Typography
        type={weight === 'quiet' ? 'Small-Regular' : 'Small-Semibold'}
        color={color}
        style="text-right"
        containerStyle="max-w-1/2 shrink-0"
      >
        {value}
      </Typography>
    </View>
  )
}

/** The amounts of an order or booking, as `PaymentDetailOrderCell` takes them. */
export const amountsOf = (detail: Partial<PaymentDetail> = {}, booking_items?: BookingItem[]): Amounts => ({
  priceList: booking_items,
  totalTicketPrice: detail.subtotal_format,
  adminFee: detail.convenience_fee_format,
  rescheduleFee: detail.reschedule_fee_format,
  totalBookingPrice: detail.grand_total_format,
  balanceUse: detail.balance_amount,
  balanceUseFormat: detail.balance_amount_format,
  balanceFromPreviousTicket: detail.reschedule_balance_format,
  totalBill: detail.grand_total_invoice_format,
})

/** The voucher of an order that has been placed. */
export const usedVoucher = ({ coupon_code, discount_format }: Partial<PaymentDetail> = {}) => ({
  history: true,
  name: coupon_code,
  discount_amount_format: discount_format,
})

import { View } from 'react-native'
import { IcExperienceVoucher } from '@/asset/icons/orders'
import type { Voucher } from '@/features/booking/voucher/records'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

export const isFixed = ({ discount_type }: Partial<Voucher>) => discount_type === 'Fixed'

/** The discount and the condition of a voucher, in white for a blue background. */
export function VoucherSummary({ voucher }: { voucher: Partial<Voucher> }) {
  const { name, discount_amount_format = '', minimum_purchase_format, maximum_discount_format } = voucher
  const { t, tCA } = translator
  const condition = isFixed(voucher)
    ? voucher.minimum_purchase && `${t('minimum_purchase2')} ${minimum_purchase_format}`
    : maximum_discount_format && `${t('maximal_cut')} ${maximum_discount_format}`
  return (
    <View style={tw`gap-1`}>
      <Typography type="Small-Regular" color="white2" numberOfLines={2}>
        {name}
      </Typography>
      <Typography color="white2" style="font-poppinsBold text-[30px] leading-[38px]" numberOfLines={2}>
        {isFixed(voucher) ? `${discount_amount_format},-` : `${tCA('discount2')} ${discount_amount_format}`}
      </Typography>
      {!!condition && (
        <Typography type="xSmall-Regular" color="white2" containerStyle="pr-16">
          {condition}
        </Typography>
      )}
    </View>
  )
}

/** A round icon on the lower edge of a voucher's blue part; `style` places it. */
export const VoucherBadge = ({ style }: { style: string }) => (
  <View
    style={tw.style(
      'absolute h-[57px] w-[57px] items-center justify-center rounded-full border border-blue50 bg-white',
      style,
    )}
  >
    <IcExperienceVoucher />
  </View>
)

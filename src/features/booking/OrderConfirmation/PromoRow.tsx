import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcVoucherDiscount } from '@/asset/icons/orders'
import { ImgBgVoucher } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { PromoParams } from '../voucher/actions'
import type { AppliedVoucher } from '../voucher/records'

/** Shows the order's voucher, if there is one; a tap opens the list of vouchers. */
export function PromoRow({ voucher, ...params }: PromoParams & { voucher: AppliedVoucher | null }) {
  const { t, tCA } = translator
  return (
    <View style={tw`border-b border-outline py-5`}>
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-3">
        {tCA('promo')}
      </Typography>
      <TouchableOpacity onPress={() => service.push(name.PROMO_LIST_BOOKING, params)}>
        <Image source={ImgBgVoucher} resizeMode="stretch" style={tw`absolute inset-0 h-full w-full`} />
        <View style={tw`min-h-14 flex-row items-center gap-3 px-5 py-3`}>
          <IcVoucherDiscount />
          <Typography type="Small-Semibold" containerStyle="flex-1">
            {voucher?.name ? `${voucher.name} ${voucher.discount_amount_format}` : t('use_promo_code')}
          </Typography>
          <IcChevronRight width={24} height={24} fill={colors.blue50} />
        </View>
      </TouchableOpacity>
    </View>
  )
}

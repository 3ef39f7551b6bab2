import { IcDirectDiscount, IcDiscountVoucher } from '@/asset/icons/orders'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { BlueMenuCard } from './BlueMenuCard'

/** The ways in which a business can lower its prices. */
export default function PromoMenu() {
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
      <BlueMenuCard
        icon={<IcDirectDiscount />}
        title={tCA('direct_discount')}
        desc={t('direct_discount_desc')}
        withMarginBottom
        onPress={() => service.navigate(name.DIRECT_DISCOUNT_LIST)}
      />
      <BlueMenuCard
        icon={<IcDiscountVoucher />}
        title={tCA('discount_voucher')}
        desc={t('voucher_discount_desc')}
        onPress={() => service.navigate(name.DISCOUNT_VOUCHER_LIST)}
      />
    </ContainerScrollViewWrap>
  )
}

import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { promoMerchant } from '../business/actions'
import type { DirectDiscount } from '../business/records'
import { PromoCard } from '../promos/PromoCard'
import { PromoListScreen } from '../promos/PromoListScreen'
import { type PromoKind, usePromoList } from '../promos/usePromoList'

const discounts: PromoKind<DirectDiscount> = {
  event: 'TRIGGER_ON_SUCCESS_CREATE_DISCOUNT',
  getList: promoMerchant.getDirectDiscountList,
  getListMore: promoMerchant.getDirectDiscountListMore,
  setStatus: promoMerchant.setDirectDiscountStatus,
  onEdit: (item) => service.navigate(name.CREATE_PROMO, { item }),
}

export default function DirectDiscountList() {
  const promos = usePromoList(discounts)
  const { t, tCA } = translator
  return (
    <PromoListScreen
      promos={promos}
      renderItem={(item) => <PromoCard item={item} onPressSettings={() => promos.openSettings(item)} />}
      create={{ label: tCA('create_promo'), onPress: () => service.navigate(name.CREATE_PROMO, {}) }}
      empty={{
        title: t('no_discount_list_yet'),
        subTitle: t('open_opportunity_to_increase_subscribers'),
        button: tCA('create_discount'),
      }}
    />
  )
}

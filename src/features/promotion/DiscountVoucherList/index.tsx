import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { Loading } from '@/widgets/overlays/Loading'
import { DetailSheet } from '@/widgets/sheets/DetailSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { promoMerchant } from '../business/actions'
import type { PromoVoucher, PromoVoucherDetail } from '../business/records'
import { PromoListScreen } from '../promos/PromoListScreen'
import { usePromoList } from '../promos/usePromoList'
import { VoucherCard } from '../promos/VoucherCard'

export default function DiscountVoucherList() {
  const dispatch = useDispatch()
  const detailSheet = useRef<SheetHandle<PromoVoucherDetail>>(null)
  const withDetail = (rule_id: number, show: (voucher: PromoVoucherDetail) => void) =>
    dispatch(
      promoMerchant.getPromoVoucherDetail({
        data: { rule_id },
        onStart: Loading.show,
        onDone: Loading.hide,
        cb: ({ data }) => data && show(data),
      }),
    )
  const promos = usePromoList<PromoVoucher>({
    event: 'TRIGGER_ON_SUCCESS_CREATE_VOUCHER',
    getList: promoMerchant.getPromoVoucherList,
    getListMore: promoMerchant.getPromoVoucherListMore,
    setStatus: promoMerchant.setPromoVoucherStatus,
    onEdit: ({ rule_id }) =>
      withDetail(rule_id, (data) => service.navigate(name.CREATE_VOUCHER, { isEdit: true, data })),
  })
  const { t, tCA } = translator
  return (
    <>
      <PromoListScreen
        promos={promos}
        renderItem={(item) => (
          <VoucherCard
            item={item}
            onPressSettings={() => promos.openSettings(item)}
            onPressOpenDetail={(rule_id) => withDetail(rule_id, (data) => detailSheet.current?._onOpen(data))}
          />
        )}
        create={{
          label: tCA('create_discount_voucher'),
          onPress: () => service.navigate(name.CREATE_VOUCHER, {}),
        }}
        empty={{
          title: t('no_voucher_list_yet'),
          subTitle: t('open_your_opportunity_to_increase_customer'),
          button: tCA('create_discount_voucher'),
        }}
      />
      <DetailSheet ref={detailSheet} withCloseButton />
    </>
  )
}

import { voucher } from '@/features/booking/voucher/actions'
import type { Voucher, VoucherList } from '@/features/booking/voucher/records'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { NoVouchers } from '../voucher/NoVouchers'
import { VouchersPlaceholder } from '../voucher/VouchersPlaceholder'
import { CardMyVoucherCell } from './CardMyVoucherCell'

export default function MyVoucher() {
  const list = usePagedList<Voucher, VoucherList, { page?: number }>(
    ({ page = 1 }, callbacks, isMore) =>
      isMore
        ? voucher.getVoucherListMore({ voucherListCallback: { meta: { page: page - 1 } }, ...callbacks })
        : voucher.getVoucherList(callbacks),
    (data) => data.list,
  )
  const refresh = () => list.load({})
  useDidMount(refresh)
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={list.items}
      keyExtractor="coupon_id"
      isLoading={list.isLoading && list.isLoaded}
      onRefresh={refresh}
      renderItem={({ item }) => <CardMyVoucherCell voucher={item} />}
      flatListProps={{
        onEndReached: () => list.more(),
        ListEmptyComponent: (
          <Loaded of={list} placeholder={<VouchersPlaceholder />}>
            <NoVouchers />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={list.nextPage} />,
      }}
    />
  )
}

import { ImgEmptyBroadcast } from '@/asset/images'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { BroadcastList, BroadcastView } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Image } from '@/widgets/base/Image'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { BroadcastPanel } from './BroadcastPanel'

/** The business's broadcasts: messages to the guests of its experiences. */
export default function ListBroadcast() {
  const list = usePagedList<BroadcastView, BroadcastList, { page?: number }>(
    (data, callbacks, isMore) =>
      (isMore ? dashboardBusiness.listBroadcastMore : dashboardBusiness.listBroadcast)({
        data,
        ...callbacks,
      }),
    ({ broadcasts }) => broadcasts,
  )
  const load = () => list.load({})
  useDidMount(load)
  const { t } = translator
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={list.items}
      keyExtractor="broadcast_group"
      flatListStyle={tw`pb-6`}
      isLoading={list.isLoading && list.items.length > 0}
      onRefresh={load}
      renderItem={({ item }) => <BroadcastPanel data={item} onRefresh={load} />}
      flatListProps={{
        onEndReached: () => list.more(),
        ListEmptyComponent: (
          <Loaded of={list} placeholder={<TicketPlaceholder />}>
            <CardEmptyPanel
              icon={<Image source={ImgEmptyBroadcast} resizeMode="contain" style={tw`h-44 w-60`} />}
              title={t('label_empty_broadcast')}
              subTitle={t('desc_empty_broadcast')}
            />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={list.nextPage} />,
      }}
    />
  )
}

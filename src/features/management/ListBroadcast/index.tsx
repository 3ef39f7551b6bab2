import { useDispatch, useSelector } from 'react-redux'
import { ImgEmptyBroadcast } from '@/asset/images'
import { TicketPlaceholder } from '@/features/booking/cards/TicketPlaceholder'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { BroadcastView } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Image } from '@/widgets/base/Image'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { BroadcastPanel } from './BroadcastPanel'

/** What the business has told its guests. */
export default function ListBroadcast() {
  const dispatch = useDispatch()
  const { data }: { data: BroadcastView[] } = useSelector(selectors.broadcastList)
  const refresh = () => void dispatch(dashboardBusiness.listBroadcast())
  const more = () => void dispatch(dashboardBusiness.listBroadcastMore())
  useDidMount(refresh)
  const load = useLoadState((root) => root.dashboardBusiness.statusGetListBroadcast, refresh)
  const nextPage = useLoadState((root) => root.dashboardBusiness.statusGetListBroadcastMore, more)
  const { t } = translator
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={data}
      keyExtractor="broadcast_group"
      flatListStyle={tw`pb-6`}
      isLoading={load.isLoading && data.length > 0}
      onRefresh={refresh}
      renderItem={({ item }) => <BroadcastPanel data={item} onRefresh={refresh} />}
      flatListProps={{
        onEndReached: more,
        ListEmptyComponent: (
          <Loaded of={load} placeholder={<TicketPlaceholder />}>
            <CardEmptyPanel
              icon={<Image source={ImgEmptyBroadcast} resizeMode="contain" style={tw`h-44 w-60`} />}
              title={t('label_empty_broadcast')}
              subTitle={t('desc_empty_broadcast')}
            />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={nextPage} />,
      }}
    />
  )
}

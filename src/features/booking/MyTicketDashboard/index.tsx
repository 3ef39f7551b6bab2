import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useUserChange } from '@/state/useUserChange'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { CardMyTicketListCell } from '../cards/CardMyTicketListCell'
import { DashboardQuickAccessPanel } from '../cards/DashboardQuickAccessPanel'
import { TicketPlaceholder } from '../cards/TicketPlaceholder'
import { useTicketActions } from '../cards/useTicketActions'
import { issuedTickets, myTicket } from '../ticket/actions'

export default function MyTicketDashboard() {
  const dispatch = useDispatch()
  const { data: months } = useSelector(selectors.myTicketListDashboard)
  const isRefreshing = useSelector(selectors.isLoadingGetMyTicketDashboard)
  const isLogin = useSelector(selectors.isLogin)
  const { t, tCA } = translator

  const onRefresh = () => {
    if (!isLogin) return
    dispatch(myTicket.getMyTicketDashboard())
    dispatch(myTicket.getMyTicketListDashboard({ filter: issuedTickets }))
  }
  const onMore = () => void dispatch(myTicket.getMyTicketListDashboardMore())
  useDidMount(onRefresh)
  useUserChange(onRefresh)
  const { cardProps, sheets } = useTicketActions('dashboard', onRefresh)
  const load = useLoadState((root) => root.my_ticket.statusGetMyTicketListDashboard, onRefresh)
  const nextPage = useLoadState((root) => root.my_ticket.statusGetMyTicketListDashboardMore, onMore)

  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        data={months.flatMap((month) => month.data)}
        keyExtractor="booking_id"
        flatListStyle={tw`pb-6`}
        isLoading={isRefreshing && load.isLoaded}
        onRefresh={onRefresh}
        renderItem={({ item }) => <CardMyTicketListCell {...cardProps(item)} />}
        flatListProps={{
          onEndReached: onMore,
          ListHeaderComponent: (
            <View style={tw`gap-6 pb-4`}>
              <DashboardQuickAccessPanel isDovuzezez />
              <View>
                <Typography type="Body-Semibold" role="heading">
                  {tCA('quick_access')}
                </Typography>
                <Typography type="Small-Regular" color="black40">
                  {t('list_your_order_that_already_have_ticket')}
                </Typography>
              </View>
            </View>
          ),
          ListEmptyComponent: (
            <Loaded of={load} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel
                icon={<IcEmptyI />}
                title={t('you_dont_have_ticket')}
                subTitle={t('book_your_favorite_experience')}
              />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={nextPage} />,
        }}
      />
      {sheets}
    </>
  )
}

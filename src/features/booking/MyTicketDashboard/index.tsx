import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { useReturn } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { usePagedList } from '@/state/usePagedList'
import { useUserChange } from '@/state/useUserChange'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { DashboardQuickAccessPanel } from '../list/DashboardQuickAccessPanel'
import type { ListQuestion } from '../list/listFilter'
import type { TicketItem, TicketList } from '../records'
import { myTicket } from '../ticket/actions'
import { CardMyTicketListCell } from '../ticket/CardMyTicketListCell'
import { rowsOf } from '../ticket/slice'
import { TicketPlaceholder } from '../ticket/TicketPlaceholder'
import { useTicketActions } from '../ticket/useTicketActions'

const issued = { filter: { status: 'confirmed', experienceId: 'all' } }

export default function MyTicketDashboard() {
  const dispatch = useDispatch()
  const { isFocused } = useNavigation()
  const stored = useSelector(selectors.myTicketListDashboard)
  const list = usePagedList<TicketItem | string, TicketList, ListQuestion>(
    (question, callbacks, isMore) =>
      (isMore ? myTicket.getMyTicketListDashboardMore : myTicket.getMyTicketListDashboard)({
        ...question,
        ...callbacks,
      }),
    ({ bookings }) => rowsOf(bookings),
  )
  const isLogin = useSelector(selectors.isLogin)
  const { t, tCA } = translator

  const ask = (loadList: () => void, isSilent?: boolean) => () => {
    if (!isLogin) return
    dispatch(myTicket.getMyTicketDashboard({ isSilent }))
    loadList()
  }
  const onRefresh = ask(() => list.load(issued))
  const isStored = stored.data.length > 0
  // Behind the success screen of an order, nobody is told that the tickets could not be loaded.
  const isSilent = isStored || !isFocused()
  useDidMount(ask(() => list.load(issued, { isSilent }), isSilent))
  // Orders are paid and confirmed while other screens, or other apps, are in front.
  const refresh = ask(list.refresh, true)
  useReturn(refresh)
  useUserChange(() => {
    list.clear()
    onRefresh()
  })
  const { cardProps, sheets } = useTicketActions({ ...list, refresh })
  // The stored tickets show until the server has answered, and without a network.
  const rows = list.isLoaded ? list.items : rowsOf(stored.data)

  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        data={rows.filter((row) => typeof row !== 'string')}
        keyExtractor="booking_id"
        flatListStyle={tw`pb-6`}
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={onRefresh}
        renderItem={({ item }) => <CardMyTicketListCell {...cardProps(item)} />}
        flatListProps={{
          onEndReached: () => list.more(),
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
            <Loaded of={{ ...list, retry: onRefresh }} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel
                icon={<IcEmptyI />}
                title={t('you_dont_have_ticket')}
                subTitle={t('book_your_favorite_experience')}
              />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      {sheets}
    </>
  )
}

import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { useAppEvent } from '@/widgets/events'
import type { TicketBroadcast, TicketBroadcastList } from '../records'
import { type BroadcastSlot, myTicket } from '../ticket/actions'
import { CardBroadcastListCell } from '../ticket/CardBroadcastListCell'
import { TicketPlaceholder } from '../ticket/TicketPlaceholder'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_TICKET_LIST]: { experienceId: number; bookDate: string; slotId: number }
  }
}

/** The organizer's announcements to the guests of one slot. */
export default function BroadCastTicketList({ route }: ScreenProps<typeof name.BROADCAST_TICKET_LIST>) {
  const { experienceId, bookDate, slotId } = route.params
  const list = usePagedList<TicketBroadcast, TicketBroadcastList, BroadcastSlot>(
    (slot, callbacks, isMore) =>
      (isMore ? myTicket.getBroadcastTicketListMore : myTicket.getBroadcastTicketList)({
        ...slot,
        ...callbacks,
      }),
    ({ broadcasts }) => broadcasts,
  )
  const onRefresh = () => list.load({ experienceId, bookDate, slotId })
  useDidMount(onRefresh)
  useAppEvent('BROADCAST_READ', ({ broadcast_id }) =>
    list.setItems((all) =>
      all.map((each) => (each.broadcast_id === broadcast_id ? { ...each, is_read: true } : each)),
    ),
  )
  const { t } = translator

  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      disableKeyboardListener
      data={list.items}
      keyExtractor="broadcast_id"
      flatListStyle={tw`pb-6`}
      isLoading={list.isLoading && list.isLoaded}
      onRefresh={onRefresh}
      renderItem={({ item }) => <CardBroadcastListCell data={item} />}
      flatListProps={{
        onEndReached: () => list.more(),
        ListEmptyComponent: (
          <Loaded of={list} placeholder={<TicketPlaceholder />}>
            <CardEmptyPanel
              icon={<IcEmptyI />}
              title={t('you_dont_have_an_order')}
              subTitle={t('please_check_your_order_in_another_status')}
            />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={list.nextPage} />,
      }}
    />
  )
}

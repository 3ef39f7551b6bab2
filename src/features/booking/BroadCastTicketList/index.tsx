import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { CardBroadcastListCell } from '../cards/CardBroadcastListCell'
import { TicketPlaceholder } from '../cards/TicketPlaceholder'
import { myTicket } from '../ticket/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_TICKET_LIST]: { experienceId: number; bookDate: string; slotId: number }
  }
}

/** The screen whose slot the slice tells of. */
let holder: object | undefined

/** What the organizer has told the guests of one slot. */
export default function BroadCastTicketList({ route }: ScreenProps<typeof name.BROADCAST_TICKET_LIST>) {
  const { experienceId, bookDate, slotId } = route.params
  const dispatch = useDispatch()
  const { data } = useSelector(selectors.broadcastTicketList)
  // Until then the slice holds those of another slot.
  const [isOwn, setOwn] = useState(false)
  const { t } = translator

  const [self] = useState({})
  function onRefresh() {
    const cb = () => {
      holder = self
      setOwn(true)
    }
    dispatch(myTicket.getBroadcastTicketList({ experienceId, bookDate, slotId, cb }))
  }
  const onMore = () => void dispatch(myTicket.getBroadcastTicketListMore())
  useDidMount(onRefresh)
  useRefocus(() => {
    if (holder === self) return
    setOwn(false)
    onRefresh()
  })
  const load = useLoadState((root) => root.my_ticket.statusGetBroadcastTicketList, onRefresh)
  const nextPage = useLoadState((root) => root.my_ticket.statusGetBroadcastTicketListMore, onMore)

  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      disableKeyboardListener
      data={isOwn ? data : []}
      keyExtractor="broadcast_id"
      flatListStyle={tw`pb-6`}
      isLoading={load.isLoading && isOwn}
      onRefresh={onRefresh}
      renderItem={({ item }) => <CardBroadcastListCell data={item} />}
      flatListProps={{
        onEndReached: onMore,
        ListEmptyComponent: (
          <Loaded of={load} placeholder={<TicketPlaceholder />}>
            <CardEmptyPanel
              icon={<IcEmptyI />}
              title={t('you_dont_have_an_order')}
              subTitle={t('please_check_your_order_in_another_status')}
            />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={nextPage} />,
      }}
    />
  )
}

import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import type { name, ScreenProps } from '@/navigation/name'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { myTicket } from '../ticket/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_TICKET_DETAIL]: { broadcastId: number }
    /** The same, from a notification. */
    [name.BROADCAST_DETAIL]: { broadcastId: number }
  }
}

export default function BroadCastTicketDetail({ route }: ScreenProps<typeof name.BROADCAST_TICKET_DETAIL>) {
  const { broadcastId } = route.params
  const dispatch = useDispatch()
  const broadcast = useSelector(selectors.broadcastTicketDetail)
  const ask = () => void dispatch(myTicket.getBroadcastTicketDetail({ broadcastId }))
  useDidMount(ask)
  // A push message may have opened another one above.
  const isOwn = broadcast.broadcast_id === Number(broadcastId)
  useRefocus(() => isOwn || ask())
  const load = useLoadState((root) => root.my_ticket.statusGetBroadcastTicketDetail, ask)
  return (
    <ContainerScrollViewWrap>
      <Loaded
        of={{ ...load, isLoaded: load.isLoaded && isOwn }}
        placeholder={<ActivityIndicator unFull boxProps={{ style: tw`py-12` }} />}
      >
        <Typography type="Heading2" role="heading">
          {broadcast.title}
        </Typography>
        <View style={tw`my-5 flex-row items-center gap-3`}>
          <ImageAlt source={broadcast.experience?.thumbnail} style={tw`h-8 w-8 rounded-2`} />
          <View style={tw`flex-1`}>
            <Typography type="Small-Semibold" numberOfLines={2}>
              {broadcast.experience?.name}
            </Typography>
            <Typography type="xSmall-Regular" color="black40">
              {broadcast.created_at_format}
            </Typography>
          </View>
        </View>
        <Typography type="Small-Regular" selectable>
          {broadcast.description}
        </Typography>
      </Loaded>
    </ContainerScrollViewWrap>
  )
}

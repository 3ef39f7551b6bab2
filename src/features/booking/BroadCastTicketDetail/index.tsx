import { View } from 'react-native'
import type { name, ScreenProps } from '@/navigation/name'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { TicketBroadcastDetail } from '../records'
import { myTicket } from '../ticket/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_TICKET_DETAIL]: { broadcastId: number }
    /** The same screen, opened by a notification. */
    [name.BROADCAST_DETAIL]: { broadcastId: number | string }
  }
}

export default function BroadCastTicketDetail({ route }: ScreenProps<typeof name.BROADCAST_TICKET_DETAIL>) {
  const { broadcastId } = route.params
  const answer = useAnswer<TicketBroadcastDetail>((callbacks) =>
    myTicket.getBroadcastTicketDetail({ broadcastId, ...callbacks }),
  )
  useDidMount(answer.load)
  const { data: broadcast } = answer
  return (
    <ContainerScrollViewWrap>
      <Loaded of={answer} placeholder={<ActivityIndicator unFull boxProps={{ style: tw`py-12` }} />}>
        <Typography type="Heading2" role="heading">
          {broadcast?.title}
        </Typography>
        <View style={tw`my-5 flex-row items-center gap-3`}>
          <ImageAlt source={broadcast?.experience?.thumbnail} style={tw`h-8 w-8 rounded-2`} />
          <View style={tw`flex-1`}>
            <Typography type="Small-Semibold" numberOfLines={2}>
              {broadcast?.experience?.name}
            </Typography>
            <Typography type="xSmall-Regular" color="black40">
              {broadcast?.created_at_format}
            </Typography>
          </View>
        </View>
        <Typography type="Small-Regular" selectable>
          {broadcast?.description}
        </Typography>
      </Loaded>
    </ContainerScrollViewWrap>
  )
}

import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcTrash } from '@/asset/icons/actions'
import { IcTime } from '@/asset/icons/places'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { BroadcastDetail } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { colors, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { MenuRow } from '@/widgets/cells/MenuRow'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { BroadcastDay, BroadcastExperiences } from '../broadcast/summary'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.DETAIL_BROADCAST]: {
      broadcast_group: number
      /** Called once the broadcast is deleted. */
      cb?(): void
    }
  }
}

export default function DetailBroadcast({ route }: ScreenProps<typeof name.DETAIL_BROADCAST>) {
  const { broadcast_group, cb } = route.params
  const data = { broadcast_group }
  const dispatch = useDispatch()
  const answer = useAnswer<BroadcastDetail>((callbacks) =>
    dashboardBusiness.detailBroadcast({ data, ...callbacks }),
  )
  useDidMount(answer.load)
  const broadcast = answer.data?.format
  const { t } = translator

  const remove = () =>
    dispatch(
      dashboardBusiness.deleteBroadcast({
        data,
        cb() {
          cb?.()
          service.pop()
        },
      }),
    )

  return (
    <ContainerScrollViewWrap>
      <Loaded of={answer} placeholder={<TicketPlaceholder />}>
        <BroadcastDay>{broadcast?.broadcast_date}</BroadcastDay>
        <View style={tw`flex-row items-center gap-2 pt-3`}>
          <IcTime width={20} height={20} stroke={colors.blue50} />
          <Typography type="Small-Regular" containerStyle="shrink">
            {broadcast?.delivery_time}
          </Typography>
        </View>
        <BroadcastExperiences experiences={broadcast?.experiences ?? []} />
        <Typography type="xSmall-Regular" color="black40" containerStyle="pt-4">
          {t('broadcast_message')}
        </Typography>
        <Typography type="Body-Semibold" role="heading" containerStyle="pb-2 pt-1">
          {broadcast?.title}
        </Typography>
        <Typography type="Small-Regular" selectable>
          {broadcast?.description}
        </Typography>
        <View style={tw`mt-6 border-t border-outline pt-2`}>
          <MenuRow
            icon={<IcTrash width={20} height={20} stroke={colors.red} />}
            title={t('delete_broadcast')}
            color="red"
            end={null}
            onPress={remove}
          />
        </View>
      </Loaded>
    </ContainerScrollViewWrap>
  )
}

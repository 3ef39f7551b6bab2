import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcEmptyNotification } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { notification } from '../notices/actions'
import { NotificationCard } from './NotificationCard'

export default function Notification() {
  const dispatch = useDispatch()
  const list = useSelector(selectors.getListNotification)
  const refresh = () => void dispatch(notification.get())
  const more = () => void dispatch(notification.getMore())
  useDidMount(refresh)
  const load = useLoadState((root) => root.notification.status, refresh)
  const nextPage = useLoadState((root) => root.notification.statusNew, more)
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={load.isLoading ? [] : list}
      keyExtractor={({ notification_id }, i) => `ItemNotification_${i + 1}_${notification_id}`}
      flatListStyle={tw`p-0 pb-6`}
      onRefresh={refresh}
      renderItem={({ item }) => <NotificationCard {...item} />}
      flatListProps={{
        onEndReached: more,
        ListEmptyComponent: (
          <Loaded of={load} placeholder={<Placeholder />}>
            <EmptyNotification />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={nextPage} />,
      }}
    />
  )
}

const EmptyNotification = () => (
  <View style={tw`items-center gap-6 px-5 py-24`}>
    <IcEmptyNotification />
    <Typography style="text-center">{translator.t('empty_notification')}</Typography>
  </View>
)

const Placeholder = () => (
  <Shimmer style="gap-5 p-5">
    {[1, 2, 3, 4].map((row) => (
      <Grey key={row} style="h-14 rounded-3" />
    ))}
  </Shimmer>
)

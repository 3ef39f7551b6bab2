import { View } from 'react-native'
import { IcEmptyNotification } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { notification } from '../notices/actions'
import type { NotificationItem, NotificationList } from '../records'
import { NotificationCard } from './NotificationCard'

export default function Notification() {
  const list = usePagedList<NotificationItem, NotificationList, { page?: number }>(
    (question, callbacks, isMore) =>
      (isMore ? notification.getMore : notification.get)({ ...question, ...callbacks }),
    (data) => data.notifications,
  )
  const load = () => list.load({})
  useDidMount(load)
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={list.items}
      isLoading={list.isLoading && list.items.length > 0}
      keyExtractor={({ notification_id }, i) => `ItemNotification_${i + 1}_${notification_id}`}
      flatListStyle={tw`p-0 pb-6`}
      onRefresh={load}
      renderItem={({ item }) => <NotificationCard {...item} onRejected={load} />}
      flatListProps={{
        onEndReached: () => list.more(),
        ListEmptyComponent: (
          <Loaded of={list} placeholder={<Placeholder />}>
            <EmptyNotification />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={list.nextPage} />,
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

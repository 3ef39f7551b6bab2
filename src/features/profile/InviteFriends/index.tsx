import { View } from 'react-native'
import { IcProfileEmptyPhoto } from '@/asset/icons/empty'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { InvitedFriend, ReferralList } from '../records'
import { profile } from '../user/actions'
import { Invitation } from './Invitation'

/** The user's invitation code, and the friends who have signed up with it. */
export default function InviteFriends() {
  const friends = usePagedList<InvitedFriend, ReferralList, { page?: number }>(
    (question, callbacks, isMore) =>
      (isMore ? profile.getReferralListMore : profile.getReferralList)({ ...question, ...callbacks }),
    (data) => data.list,
  )
  const load = () => friends.load({})
  useDidMount(load)
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-blue`}
      data={friends.items}
      keyExtractor="name"
      flatListStyle={tw`p-0 pb-6`}
      isLoading={friends.isLoading && friends.items.length > 0}
      onRefresh={load}
      renderItem={({ item }) => <FriendRow {...item} />}
      flatListProps={{
        onEndReached: () => friends.more(),
        ListHeaderComponent: (
          <>
            <Invitation />
            {friends.items.length > 0 && (
              <Typography type="Body-Semibold" color="white" role="heading" containerStyle="px-5 pb-3">
                {translator.t('invited_friends')}
              </Typography>
            )}
          </>
        ),
        ListEmptyComponent: (
          <View style={tw`mx-5 rounded-4 bg-white p-5`}>
            <Loaded of={friends} placeholder={<Placeholder />}>
              <NoFriends />
            </Loaded>
          </View>
        ),
        ListFooterComponent: <NextPage of={friends.nextPage} />,
      }}
    />
  )
}

const FriendRow = ({ name, thumbnail, use_voucher, use_voucher_status }: InvitedFriend) => (
  <View style={tw`mx-5 mb-2 flex-row items-center gap-3 rounded-3 bg-white p-3`}>
    <ImageAlt
      source={thumbnail || ImgNoProfilePict}
      sourceAlt={ImgNoProfilePict}
      style={tw`h-9 w-9 rounded-full`}
    />
    <View style={tw`flex-1 items-start gap-1`}>
      <Typography type="Small-Semibold" numberOfLines={2}>
        {name}
      </Typography>
      <View
        style={tw`rounded-full px-3 py-1 ${use_voucher_status === 'pending' ? 'bg-yellow50' : 'bg-green50'}`}
      >
        <Typography type="xSmall-Regular" color={use_voucher_status === 'pending' ? 'black60' : 'white'}>
          {use_voucher}
        </Typography>
      </View>
    </View>
  </View>
)

const NoFriends = () => (
  <View style={tw`items-center gap-2 py-4`}>
    <IcProfileEmptyPhoto />
    <Typography type="Body-Semibold" style="text-center" containerStyle="mt-2">
      {translator.t('theres_no_invited_friends')}
    </Typography>
    <Typography type="Small-Regular" color="black50" style="text-center">
      {translator.t('you_will_get_variety_attractive_prizes')}
    </Typography>
  </View>
)

const Placeholder = () => (
  <Shimmer style="gap-4">
    {[1, 2, 3].map((row) => (
      <View key={row} style={tw`flex-row items-center gap-3`}>
        <Grey style="h-9 w-9 rounded-full" />
        <Grey style="h-5 flex-1 rounded-2" />
        <Grey style="h-6 w-24 rounded-full" />
      </View>
    ))}
  </Shimmer>
)

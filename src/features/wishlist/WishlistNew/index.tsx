import { ScrollView, View } from 'react-native'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { LoadState } from '@/state/useLoadState'
import { size, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { NextPage } from '@/widgets/empty/NextPage'
import { PictureTile } from '@/widgets/images/PictureTile'
import { Typography } from '@/widgets/text/Typography'
import type { WishlistCitySummary, WishlistCollection } from '../records'
import { EmptyWishlist } from '../savedItems/EmptyWishlist'
import { useWishlistNew } from './useWishlistNew'

const { tCA } = translator

/** Three tiles fill the width between the edges. */
const room = size.fullWidth - 40
const width = Math.min(101, (room - 16) / 3)
const tile = { width, height: width }
const row = [tw`flex-row pb-4`, { gap: (room - 3 * width) / 2 }]

export default function WishlistNew() {
  const { collections, cities, onRefreshWishlist } = useWishlistNew()
  const hasCities = cities.items.length > 0
  const state = {
    isLoaded: collections.isLoaded && cities.isLoaded,
    isLoading: collections.isLoading || cities.isLoading,
    hasFailed: collections.hasFailed || cities.hasFailed,
    retry: onRefreshWishlist,
  }
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      disableKeyboardListener
      data={collections.items}
      keyExtractor="collection_id"
      flatListStyle={tw`px-5 pb-6`}
      isLoading={state.isLoaded && state.isLoading}
      onRefresh={onRefreshWishlist}
      renderItem={({ item }) => <MyCollectionListCell item={item} />}
      flatListProps={{
        numColumns: 3,
        columnWrapperStyle: row,
        onEndReached: () => collections.more(),
        ListHeaderComponent:
          hasCities || collections.items.length > 0 ? <Cities of={cities} items={cities.items} /> : undefined,
        ListEmptyComponent: (
          <Loaded of={state} placeholder={<Placeholder />}>
            {hasCities ? (
              <EmptyWishlist
                title={translator.t('your_collection_still_empty')}
                desc2={translator.t('to_save_collection')}
              />
            ) : (
              <EmptyWishlist />
            )}
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={collections.nextPage} />,
      }}
    />
  )
}

const Heading = ({ children }: { children: string }) => (
  <Typography type="Heading3" role="heading" containerStyle="mb-3">
    {children}
  </Typography>
)

const Cities = ({ of, items }: { of: LoadState; items: WishlistCitySummary[] }) => (
  <>
    <Heading>{tCA('by_city')}</Heading>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={tw`-mx-5 mb-6`}
      contentContainerStyle={tw`px-5 gap-5`}
    >
      {items.map(({ city_id, city_name, main_image, total }) => (
        <PictureTile
          key={city_id}
          source={main_image}
          label={city_name}
          total={total}
          style={tw`h-[130px] w-[130px]`}
          onPress={() =>
            service.navigate(name.WISHLIST_BY_CITY, { from: 'by_city', city_id, title: city_name })
          }
        />
      ))}
    </ScrollView>
    {of.hasFailed && !items.length && <LoadFailed onRetry={of.retry} />}
    <Heading>{tCA('mycollection')}</Heading>
  </>
)

const MyCollectionListCell = ({ item }: { item: WishlistCollection }) => (
  <PictureTile
    source={item.main_image}
    label={item.name}
    total={item.total}
    style={tile}
    onPress={() =>
      service.navigate(name.WISHLIST_BY_MY_COLLECTION, {
        from: 'my_collection',
        collection_id: item.collection_id,
        title: item.name,
      })
    }
  />
)

const Placeholder = () => (
  <Shimmer>
    <Grey style="mb-3 h-6 w-28 rounded-1" />
    <View style={tw`mb-6 flex-row gap-5`}>
      {[1, 2, 3].map((key) => (
        <Grey key={key} style="h-[130px] w-[130px] rounded-3" />
      ))}
    </View>
    <Grey style="mb-3 h-6 w-36 rounded-1" />
    <View style={row}>
      {[1, 2, 3].map((key) => (
        <Grey key={key} style={[tile, tw`rounded-3`]} />
      ))}
    </View>
  </Shimmer>
)

import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { SuitListPanel } from '@/features/destination/place/SuitListPanel'
import { CardListExperienceCell } from '@/features/experience/offer/CardListExperienceCell'
import { cellProps } from '@/features/experience/offer/cellProps'
import { openDetail } from '@/features/experience/openDetail'
import type { ExperienceListItem } from '@/features/experience/records'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { pairArray } from '@/utilities/lists'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { NextPage } from '@/widgets/empty/NextPage'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Typography } from '@/widgets/text/Typography'
import type { SavedItemsState } from './useSavedItems'

type Row = { title: string } | { pair: ExperienceListItem[] } | { place: DestinationRecord }

/** The rows of the list: each section has a title, unless it is empty. */
function rowsOf({ experiences, destinations }: SavedItemsState): Row[] {
  const { tCA } = translator
  const pairs = pairArray(experiences.items).map((pair) => ({ pair }))
  const places = destinations.items.map((place) => ({ place }))
  return [
    ...(pairs.length ? [{ title: tCA('experience') }, ...pairs] : []),
    ...(places.length ? [{ title: tCA('destination') }, ...places] : []),
  ]
}

const keyOf = (row: Row) => {
  if ('place' in row) return `place-${row.place.place_id}`
  return 'pair' in row ? `pair-${row.pair[0]!.experience_id}` : row.title
}

const SavedExperience = memo(
  ({ item, isLocationSaved }: { item: ExperienceListItem; isLocationSaved: boolean }) => (
    <CardListExperienceCell
      {...cellProps(item)}
      // The server may leave this out for items in the user's own wishlist: they are all saved.
      wishlist={item.is_wishlist ?? 1}
      isLocationSaved={isLocationSaved}
      withoutContainerPadding
      onPress={() => openDetail(item)}
    />
  ),
)

interface Props {
  saved: SavedItemsState
  /** Shown when nothing is saved. */
  empty?: ReactNode
  footer?: ReactNode
}

/** The saved items of a city or a collection: experiences in two columns, then the destinations. */
export function SavedItems({ saved, empty, footer }: Props) {
  const isLocationSaved = !!useSelector(selectors.userLocation)?.latitude
  const rows = rowsOf(saved)
  /** One of the two lists has failed to load, while the other has something to show. */
  const isHalf = saved.hasFailed && rows.length > 0

  const draw = (row: Row) => {
    if ('title' in row)
      return (
        <Typography type="Body-Semibold" role="heading" containerStyle="mb-3">
          {row.title}
        </Typography>
      )
    if ('place' in row) return <SuitListPanel place={row.place} />
    return (
      <View style={tw`flex-row justify-between pb-5`}>
        {row.pair.map((item) => (
          <SavedExperience key={item.experience_id} {...{ item, isLocationSaved }} />
        ))}
      </View>
    )
  }

  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        data={rows}
        keyExtractor={keyOf}
        flatListStyle={tw`px-5 py-4`}
        isLoading={saved.isLoading && saved.isLoaded}
        onRefresh={saved.load}
        renderItem={({ item }) => draw(item)}
        ListFooterComponent={footer}
        flatListProps={{
          getItemType: ([row]: Row[]) => Object.keys(row!)[0],
          onEndReached: () => saved.destinations.more(),
          ListEmptyComponent: (
            <Loaded of={saved} placeholder={<Placeholder />}>
              {empty}
            </Loaded>
          ),
          ListFooterComponent: isHalf ? (
            <LoadFailed onRetry={saved.retry} />
          ) : (
            <NextPage of={saved.destinations.nextPage} />
          ),
        }}
      />
      {/* When one is removed, the next moves under the finger. */}
      <DoubleTapShield key={saved.experiences.total + saved.destinations.total} />
    </>
  )
}

const Placeholder = () => (
  <Shimmer>
    {[1, 2].map((key) => (
      <Grey key={key} style="mb-5 h-[274px] rounded-4" />
    ))}
  </Shimmer>
)

import { View } from 'react-native'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { NextPage } from '@/widgets/empty/NextPage'
import { SearchNotFoundPanel } from '@/widgets/empty/SearchNotFoundPanel'
import type { SearchParams } from '@/widgets/headers/SearchHeader'
import { SearchHistory } from '@/widgets/search/SearchHistory'
import { useTopOfResults } from '@/widgets/search/useTopOfResults'
import { ChipRow } from '../filter/ChipRow'
import type { SearchMode } from '../filter/orders'
import { SuitListPanel } from '../place/SuitListPanel'
import { SuitListPlaceholder } from '../place/SuitListPlaceholder'
import { EmptySearchPanel } from './EmptySearchPanel'
import { ResultHeading } from './ResultHeading'
import { useSearch } from './useSearch'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SEARCH]: { screen: SearchMode } & SearchParams
  }
}

interface Props extends ScreenProps<typeof name.SEARCH> {
  navigation: {
    setParams(params: SearchParams): void
    addListener(event: 'blur', listener: () => void): () => void
  }
}

/** Finds places by name, kind, distance, crowd and certificate. */
export default function Search({ route, navigation }: Props) {
  const mode = route.params.screen
  const { list, filter, answered, hasSearched, ...search } = useSearch(mode, navigation.setParams)
  const scroller = useTopOfResults(list.params)
  return (
    <View style={tw`fill`}>
      <ContainerFlatListWrap
        data={list.items}
        keyExtractor="place_id"
        safeAreaViewStyle={tw`bg-white`}
        flatListStyle={tw`px-5 py-3`}
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={search.onRefresh}
        ListHeaderComponent={
          <View style={tw`pb-2`}>
            <ChipRow {...filter} mode={mode} onOrder={search.onOrder} onCategory={search.onCategory} />
            {list.isLoaded && list.hasFailed && <LoadFailed onRetry={list.retry} />}
            {list.isLoaded && <ResultHeading filter={answered} mode={mode} total={list.total} />}
          </View>
        }
        renderItem={({ item }) => <SuitListPanel place={item} />}
        flatListProps={{
          ref: scroller,
          onEndReached: () => list.more(),
          ListEmptyComponent: hasSearched ? (
            <Loaded of={list} placeholder={<SuitListPlaceholder />}>
              <SearchNotFoundPanel />
            </Loaded>
          ) : (
            <View style={tw`-mx-5`}>
              <EmptySearchPanel
                recent={search.recent}
                onSearch={search.onSearch}
                onRemove={search.removeRecent}
                onFilter={search.onFilter}
              />
            </View>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      <SearchHistory navigation={navigation} onSearch={search.onSearch} isBelow={!hasSearched} />
    </View>
  )
}

import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { SearchHistory } from '@/widgets/search/SearchHistory'
import { SearchEmpty } from '@/widgets/sections/SearchEmpty'
import { ResultCard } from '../offer/ResultCard'
import { FilterSection } from './FilterSection'
import { ResultHeading } from './ResultHeading'
import { SkeletonLoading } from './SkeletonLoading'
import type { SearchEntry } from './searches'
import { useExperienceHomeSearch } from './useExperienceHomeSearch'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.EXPERIENCE_HOME_SEARCH]: SearchEntry
  }
}

interface Props extends ScreenProps<typeof name.EXPERIENCE_HOME_SEARCH> {
  navigation: ComponentProps<typeof SearchHistory>['navigation']
}

export default function ExperienceHomeSearch({ route, navigation }: Props) {
  const search = useExperienceHomeSearch(route.params)
  const { list, param, allAreaListSlice, onSearch } = search
  return (
    <View style={tw`fill bg-white`}>
      <SearchHistory
        isExperience
        navigation={navigation}
        data={allAreaListSlice}
        loading={search.loadingArea}
        onSearch={onSearch}
      />
      <ContainerFlatListWrap
        data={list.items}
        keyExtractor="experience_id"
        flatListStyle={tw`p-5`}
        // The spinner is only for reloading: an empty list shows placeholders while it loads.
        isLoading={list.isLoading && list.items.length > 0}
        onRefresh={() => onSearch()}
        renderItem={({ item }) => <ResultCard isFull item={item} />}
        flatListProps={{
          ref: search.scroller,
          onEndReached: search.onEndReached,
          ListHeaderComponent: (
            <>
              <FilterSection
                loading={list.isLoading || list.nextPage.isLoading}
                listTheme={search.experienceCategory}
                areaList={allAreaListSlice}
                onApply={search.onApply}
                param={param}
              />
              {(list.isLoaded || !list.hasFailed) && (
                <ResultHeading
                  entry={route.params}
                  param={param.current}
                  total={list.total}
                  isWaiting={!list.isLoaded}
                />
              )}
            </>
          ),
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<SkeletonLoading />}>
              <SearchEmpty text={translator.t('try_changing_your_search_filter')} />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={{ ...list.nextPage, retry: search.onEndReached }} />,
        }}
      />
    </View>
  )
}

import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { SearchFilterCell } from '@/widgets/cells/SearchFilterCell'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { FilterButton } from '@/widgets/search/FilterButton'
import { SearchEmpty } from '@/widgets/sections/SearchEmpty'
import { SkeletonLoading } from '../ExperienceHomeSearch/SkeletonLoading'
import { ResultCard } from '../offer/ResultCard'
import { type SearchExperienceProps, useSearchExperience } from './useSearchExperience'

const types = [
  ['online', 'label_online'],
  ['offline', 'label_on_the_spot'],
] as const

export default function SearchExperience(props: SearchExperienceProps) {
  const { list, scroller, type, isFiltered, _onRefresh, toggleType, openFilter } = useSearchExperience(props)
  const { t } = translator
  return (
    <ContainerFlatListWrap
      data={list.items}
      keyExtractor="experience_id"
      safeAreaViewStyle={tw`bg-white`}
      flatListStyle={tw`px-5 py-2`}
      // The spinner is only for reloading: an empty list shows placeholders while it loads.
      isLoading={list.isLoading && list.items.length > 0}
      onRefresh={_onRefresh}
      ListHeaderComponent={
        <View style={tw`flex-row flex-wrap items-center gap-2 px-5 py-3`}>
          <FilterButton isActive={isFiltered} onPress={openFilter} />
          {types.map(([value, label]) => (
            <SearchFilterCell
              key={value}
              label={t(label)}
              selected={type === value}
              onPress={() => toggleType(value)}
            />
          ))}
        </View>
      }
      renderItem={({ item }) => <ResultCard item={item} />}
      flatListProps={{
        ref: scroller,
        onEndReached: () => list.more(),
        ListEmptyComponent: (
          <Loaded of={list} placeholder={<SkeletonLoading />}>
            <SearchEmpty text={t('try_changing_your_search_filter')} />
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={list.nextPage} />,
      }}
    />
  )
}

import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { ContainerFlatListWrap, SearchHistory } from '../../../widgets'
import { ListCardExperiencePanel } from '../cards/ListCardExperiencePanel'
import { FilterSection } from './FilterSection'
import { ResultHeading } from './ResultHeading'
import { SearchEmpty } from './SearchEmpty'
import { SkeletonLoading } from './SkeletonLoading'
import type { SearchEntry } from './searches'
import { useExperienceHomeSearch } from './useExperienceHomeSearch'

interface Props {
  route: { params?: SearchEntry }
  navigation: ComponentProps<typeof SearchHistory>['navigation']
}

export default function ExperienceHomeSearch({ route, navigation }: Props) {
  const search = useExperienceHomeSearch(route.params)
  const { loading, isLoaded, experienceList, param, allAreaListSlice, onSearch } = search
  const { dataExperience, totalItem } = experienceList
  return (
    <View style={tw`fill bg-white`}>
      <ContainerFlatListWrap
        data={dataExperience}
        keyExtractor="experience_id"
        flatListStyle={tw`p-5`}
        // The placeholders say it already.
        isLoading={loading && dataExperience.length > 0}
        onRefresh={() => onSearch()}
        renderItem={({ item }) => (
          <ListCardExperiencePanel
            id={item.experience_id}
            image={item.image}
            online={item.type === 'online'}
            name={item.name}
            price={item.price}
            strikePrice={item.discount_price}
            strikePriceFormat={item.discount_price_format}
            powerby={item.merchant?.name}
            rating={item.rating}
            totalReview={item.total_review}
            distance={item.distance}
            city={item.city_name}
            wishlist={item.is_wishlist}
            onPress={() => search.onPressToDetail(item.experience_id)}
            onPressShared={() => search.doShare(item)}
          />
        )}
        flatListProps={{
          ref: search.scroller,
          onEndReached: search.onEndReached,
          onEndReachedThreshold: 1,
          ListHeaderComponent: (
            <>
              <FilterSection
                loading={loading}
                listTheme={search.experienceCategory}
                areaList={allAreaListSlice}
                onApply={search.onApply}
                param={param}
              />
              <ResultHeading
                entry={route.params}
                param={param.current}
                total={totalItem}
                isWaiting={loading && !isLoaded}
              />
            </>
          ),
          ListEmptyComponent: loading ? (
            <SkeletonLoading />
          ) : (
            <SearchEmpty text={translator.t('try_changing_your_search_filter')} />
          ),
        }}
      />
      <SearchHistory
        isExperience
        navigation={navigation}
        data={allAreaListSlice}
        loading={search.loadingArea}
        onSearch={onSearch}
      />
    </View>
  )
}

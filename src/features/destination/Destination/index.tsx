import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { ChipRow } from '../filter/ChipRow'
import { AddPlacePanel } from '../homeTab/AddPlacePanel'
import { HiddenGemPanel } from '../homeTab/HiddenGemPanel'
import { KelvaroWeeklyPanel } from '../homeTab/KelvaroWeeklyPanel'
import { NearlyPanel } from '../homeTab/NearlyPanel'
import { SuitListPanel } from '../place/SuitListPanel'
import { SuitListPlaceholder } from '../place/SuitListPlaceholder'
import { useDestinationTab } from './useDestinationTab'

/** The second tab: all places, with categories and filters to find the right ones. */
export default function Destination() {
  const { list, chosen, categories, popular, nearby, ...tab } = useDestinationTab()
  const { t, tCA } = translator
  return (
    <ContainerFlatListWrap
      data={list.items}
      keyExtractor="place_id"
      safeAreaViewStyle={tw`bg-white`}
      flatListStyle={tw`px-0 pt-5 pb-4`}
      isLoading={list.isLoading && list.isLoaded}
      onRefresh={tab.onRefresh}
      renderItem={({ item }) => (
        <View style={tw`px-5`}>
          <SuitListPanel place={item} />
        </View>
      )}
      flatListProps={{
        onEndReached: () => list.more(),
        ListHeaderComponent: (
          <View style={tw`gap-8 pb-3`}>
            <HiddenGemPanel of={categories} />
            <KelvaroWeeklyPanel of={popular} />
            {nearby && <NearlyPanel of={nearby} />}
            <AddPlacePanel />
            <View>
              <Typography type="Body-Semibold" role="heading" containerStyle="px-5 pb-1">
                {tCA('explore_all_destination')}
              </Typography>
              <ChipRow {...chosen} onOrder={tab.onOrder} onCategory={tab.onCategory} />
              {list.isLoaded && list.hasFailed && <LoadFailed onRetry={list.retry} />}
            </View>
          </View>
        ),
        ListEmptyComponent: (
          <View style={tw`px-5`}>
            <Loaded of={list} placeholder={<SuitListPlaceholder />}>
              <CardEmptyPanel
                title={t('notFound')}
                subTitle={t('empty_search_destination')}
                icon={<IcEmptyI />}
              />
            </Loaded>
          </View>
        ),
        ListFooterComponent: <NextPage of={list.nextPage} />,
      }}
    />
  )
}

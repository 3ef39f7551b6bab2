import { View } from 'react-native'
import { tw } from '../../../../theme'
import { pairArray } from '../../../../utilities/lists'
import { ActivityIndicator, ContainerFlatListWrap } from '../../../../widgets'
import type { ExperienceListItem } from '../../records'
import { MerchantEmptyExperiencePanel } from '../MerchantEmptyExperiencePanel'
import { GridPlaceholder, gridRow, MerchantExperienceCell } from '../MerchantExperienceCell'
import { MerchantFilterButton } from '../MerchantFilterButton'
import { MerchantInfoPanel } from './MerchantInfoPanel'
import { MerchantTabBar } from './MerchantTabBar'
import { Summary } from './Summary'
import { useMerchantDetail } from './useMerchantDetail'

interface Props {
  route: { params: { merchantInfo: { bussiness_id: number } } }
}

type Row = 'tabs' | 'content' | ExperienceListItem[]

export default function MerchantDetail({ route }: Props) {
  const { bussiness_id } = route.params.merchantInfo
  const screen = useMerchantDetail(bussiness_id)
  const { list, isExperiences, summary, isSummaryLoading } = screen
  const rows: Row[] = [
    'tabs',
    ...(isExperiences && list.items.length ? pairArray(list.items) : ['content' as const]),
  ]

  const _renderContent = () => {
    if (!isExperiences) return isSummaryLoading ? <GridPlaceholder /> : <MerchantInfoPanel {...summary} />
    return list.isAnswered ? <MerchantEmptyExperiencePanel /> : <GridPlaceholder />
  }

  const _renderRow = (row: Row) => {
    if (row === 'tabs') return <MerchantTabBar {...screen} />
    if (row === 'content') return <View style={tw`px-5`}>{_renderContent()}</View>
    return (
      <View style={[gridRow, tw`px-5`]}>
        {row.map((item) => (
          <MerchantExperienceCell key={item.experience_id} item={item} />
        ))}
      </View>
    )
  }

  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        data={rows}
        renderItem={({ item }) => _renderRow(item)}
        // The bar of tabs reaches from edge to edge when it sticks: the rows keep their own distance.
        flatListStyle={tw`p-0 pb-24`}
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={screen._onRefresh}
        flatListProps={{
          stickyHeaderIndices: [0],
          onEndReached: screen._onLoadMore,
          ListHeaderComponent: <Summary {...{ bussiness_id, summary }} isLoading={isSummaryLoading} />,
          ListFooterComponent: list.isLoadingMore ? (
            <ActivityIndicator unFull boxProps={{ style: tw`py-6` }} />
          ) : null,
        }}
      />
      {isExperiences && <MerchantFilterButton {...list.filter} />}
    </>
  )
}

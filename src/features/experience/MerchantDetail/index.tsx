import { View } from 'react-native'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { pairArray } from '@/utilities/lists'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { MerchantEmptyExperiencePanel } from '../organizer/MerchantEmptyExperiencePanel'
import { GridPlaceholder, gridRow, MerchantExperienceCell } from '../organizer/MerchantExperienceCell'
import { MerchantFilterButton } from '../organizer/MerchantFilterButton'
import type { ExperienceListItem } from '../records'
import { MerchantInfoPanel } from './MerchantInfoPanel'
import { MerchantTabBar } from './MerchantTabBar'
import { Summary } from './Summary'
import { useMerchantDetail } from './useMerchantDetail'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MERCHANT_DETAIL]: { merchantInfo: { bussiness_id: number } }
  }
}

type Props = ScreenProps<typeof name.MERCHANT_DETAIL>

type Row = 'tabs' | 'content' | ExperienceListItem[]

export default function MerchantDetail({ route }: Props) {
  const { bussiness_id } = route.params.merchantInfo
  const screen = useMerchantDetail(bussiness_id)
  const { list, isExperiences, summary } = screen
  const rows: Row[] = [
    'tabs',
    ...(isExperiences && list.items.length ? pairArray(list.items) : ['content' as const]),
  ]

  const renderContent = () => {
    // `Summary` above shows already that loading has failed.
    if (!isExperiences && summary.hasFailed) return null
    return (
      <Loaded of={isExperiences ? list : summary} placeholder={<GridPlaceholder />}>
        {isExperiences ? <MerchantEmptyExperiencePanel /> : <MerchantInfoPanel {...summary.data} />}
      </Loaded>
    )
  }

  const renderRow = (row: Row) => {
    if (row === 'tabs') return <MerchantTabBar {...screen} />
    if (row === 'content') return <View style={tw`px-5`}>{renderContent()}</View>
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
        renderItem={({ item }) => renderRow(item)}
        // No padding at the sides: the sticky tab bar reaches from edge to edge, and the rows have their own.
        flatListStyle={tw`p-0 pb-24`}
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={screen.onRefresh}
        flatListProps={{
          ref: screen.scroller,
          stickyHeaderIndices: [0],
          onEndReached: screen.onLoadMore,
          ListHeaderComponent: <Summary {...{ bussiness_id, summary }} />,
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      {isExperiences && <MerchantFilterButton {...list.filter} />}
    </>
  )
}

import { useEffect } from 'react'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { useTopOfResults } from '@/widgets/search/useTopOfResults'
import { noFilter } from '../organizer/filter'
import { MerchantEmptyExperiencePanel } from '../organizer/MerchantEmptyExperiencePanel'
import { GridPlaceholder, gridRow, MerchantExperienceCell } from '../organizer/MerchantExperienceCell'
import { MerchantFilterButton } from '../organizer/MerchantFilterButton'
import { useOrganizerList } from '../organizer/useOrganizerList'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MERCHANT_EXPERIENCE]: { merchantInfo: { bussiness_id: number } }
  }
}

type Props = ScreenProps<typeof name.MERCHANT_EXPERIENCE>

export default function MerchantExperience({ route }: Props) {
  const list = useOrganizerList(route.params.merchantInfo.bussiness_id)
  const { items, isLoading, isLoaded, load } = list
  const scroller = useTopOfResults(list.params)
  useEffect(load, [])
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        data={items}
        keyExtractor="experience_id"
        flatListStyle={tw`px-5 pb-24 pt-0`}
        isLoading={isLoading && isLoaded}
        onRefresh={load}
        renderItem={({ item }) => <MerchantExperienceCell item={item} />}
        flatListProps={{
          ref: scroller,
          numColumns: 2,
          columnWrapperStyle: gridRow,
          onEndReached: () => list.more(),
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<GridPlaceholder />}>
              <MerchantEmptyExperiencePanel />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      {(items.length > 0 || list.filter.param !== noFilter) && <MerchantFilterButton {...list.filter} />}
    </>
  )
}

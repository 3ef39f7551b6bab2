import { useRef } from 'react'
import { IcEmptyI } from '../../../asset/icons'
import { translator } from '../../../i18n'
import type { name, ScreenProps } from '../../../navigation/name'
import { tw } from '../../../theme'
import {
  CardEmptyPanel,
  ContainerFlatListWrap,
  FilterByExperienceIdSheet,
  FilterByStatusSheet,
  Loaded,
  NextPage,
  type SheetHandle,
} from '../../../widgets'
import { FilterPills } from '../../booking/cards/FilterPills'
import { TicketPlaceholder } from '../../booking/cards/TicketPlaceholder'
import { CardOrderListPanel } from '../cards/CardOrderListPanel'
import { useConfirmation } from '../orders/useConfirmation'
import { orderStatusFilter, useOrderList } from './useOrderList'

export default function OrderList({ route }: ScreenProps<typeof name.ORDER_LIST>) {
  const list = useOrderList(route)
  const { confirm, confirming, sheets } = useConfirmation()
  const statusSheet = useRef<SheetHandle<string | undefined>>(null)
  const experienceSheet = useRef<SheetHandle>(null)
  const { t } = translator
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        ListHeaderComponent={
          <FilterPills
            pills={[
              { text: list.labels.status, onPress: () => statusSheet.current?._onOpen(list.filter.status) },
              { text: list.labels.experience, onPress: () => experienceSheet.current?._onOpen() },
            ]}
          />
        }
        data={list.orders}
        keyExtractor={({ booking_id }) => String(booking_id)}
        flatListStyle={tw`pb-6 pt-2`}
        isLoading={list.isRefreshing}
        onRefresh={list.refresh}
        renderItem={({ item }) => (
          <CardOrderListPanel
            data={item}
            isConfirming={item.booking_id === confirming}
            onPressConfirmation={() => confirm(item)}
          />
        )}
        flatListProps={{
          extraData: confirming,
          onEndReached: list.more,
          ListEmptyComponent: (
            <Loaded of={list.load} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel
                icon={<IcEmptyI />}
                title={t('you_dont_have_an_order')}
                subTitle={t('make_sure_you_add_experience_right')}
              />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      <FilterByStatusSheet ref={statusSheet} list={orderStatusFilter()} onSubmit={list.setStatus} />
      <FilterByExperienceIdSheet
        ref={experienceSheet}
        list={list.experiences}
        onSubmit={list.setExperience}
      />
      {sheets}
    </>
  )
}

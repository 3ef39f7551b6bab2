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
  Typography,
} from '../../../widgets'
import { CardMyTicketListCell } from '../cards/CardMyTicketListCell'
import { FilterPills } from '../cards/FilterPills'
import { TicketPlaceholder } from '../cards/TicketPlaceholder'
import { useTicketActions } from '../cards/useTicketActions'
import { ticketStatusFilter, useMyTicketList } from './useMyTicketList'

export default function MyTicketList({ route }: ScreenProps<typeof name.MYTICKET_LIST>) {
  const list = useMyTicketList(route)
  const { cardProps, sheets } = useTicketActions('list_status', list.refresh)
  const experienceSheet = useRef<SheetHandle>(null)
  const statusSheet = useRef<SheetHandle<string | undefined>>(null)
  const { t } = translator
  const { status } = list.filter
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        ListHeaderComponent={
          <FilterPills
            pills={[
              { text: list.labels.experience, onPress: () => experienceSheet.current?._onOpen() },
              { text: list.labels.status, onPress: () => statusSheet.current?._onOpen(status) },
            ]}
          />
        }
        data={list.rows}
        keyExtractor={(row) => (typeof row === 'string' ? row : String(row.booking_id))}
        flatListStyle={tw`pb-6 pt-0`}
        isLoading={list.isRefreshing}
        onRefresh={list.refresh}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Typography type="Body-Semibold" role="heading" containerStyle="pb-3 pt-2">
              {item}
            </Typography>
          ) : (
            <CardMyTicketListCell {...cardProps(item)} withMarginBottom12 />
          )
        }
        flatListProps={{
          onEndReached: list.more,
          getItemType: ([row]) => typeof row,
          ListEmptyComponent: (
            <Loaded of={list.load} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel
                icon={<IcEmptyI />}
                title={t(status ? 'there_is_no_order_list_for_this_status' : 'you_dont_have_an_order')}
                subTitle={t(status ? 'try_to_find_another_status' : 'lets_explore_interesting_experience')}
              />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      <FilterByExperienceIdSheet
        ref={experienceSheet}
        list={list.experiences}
        onSubmit={list.setExperience}
      />
      <FilterByStatusSheet ref={statusSheet} list={ticketStatusFilter()} onSubmit={list.setStatus} />
      {sheets}
    </>
  )
}

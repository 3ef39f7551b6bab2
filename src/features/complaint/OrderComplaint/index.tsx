import { useRef } from 'react'
import { IcEmptyI } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { name, type ScreenProps } from '../../../navigation/name'
import { service } from '../../../navigation/service'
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
import { FilterPills } from '../../booking/cards/FilterPills'
import { TicketPlaceholder } from '../../booking/cards/TicketPlaceholder'
import { CardComplaintTicket } from '../cards/CardComplaintTicket'
import { complaintStatusFilter } from '../statuses'
import { useOrderComplaint } from './useOrderComplaint'

/** All complaints of a traveller, by month. */
export default function OrderComplaint({ route }: ScreenProps<typeof name.ORDER_COMPLAINT>) {
  const list = useOrderComplaint(route)
  const experienceSheet = useRef<SheetHandle>(null)
  const statusSheet = useRef<SheetHandle<string | undefined>>(null)
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        ListHeaderComponent={
          <FilterPills
            pills={[
              { text: list.labels.experience, onPress: () => experienceSheet.current?._onOpen() },
              {
                text: list.labels.status,
                onPress: () => statusSheet.current?._onOpen(list.filter.status),
              },
            ]}
          />
        }
        data={list.rows}
        keyExtractor={(row) => (typeof row === 'string' ? row : String(row.complain_id))}
        flatListStyle={tw`pb-6 pt-0`}
        isLoading={list.isRefreshing}
        onRefresh={list.refresh}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Typography type="Body-Semibold" role="heading" containerStyle="pb-3 pt-2">
              {item}
            </Typography>
          ) : (
            <CardComplaintTicket
              item={item}
              onPress={() => service.navigate(name.COMPLAINT_STATUS, { complain_id: item.complain_id })}
            />
          )
        }
        flatListProps={{
          onEndReached: list.more,
          getItemType: ([row]) => typeof row,
          ListEmptyComponent: (
            <Loaded of={list.load} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel icon={<IcEmptyI />} title={translator.t('empty_complaint_list')} />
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
      <FilterByStatusSheet ref={statusSheet} list={complaintStatusFilter()} onSubmit={list.setStatus} />
    </>
  )
}

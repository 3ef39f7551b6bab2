import { BookingList } from '@/features/booking/list/BookingList'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { CardComplaintTicket } from '../complaints/CardComplaintTicket'
import { complaintStatusFilter } from '../complaints/statuses'
import { useOrderComplaint } from './useOrderComplaint'

/** All complaints of a traveller, by month. */
export default function OrderComplaint({ route }: ScreenProps<typeof name.ORDER_COMPLAINT>) {
  return (
    <BookingList
      list={useOrderComplaint(route)}
      statuses={complaintStatusFilter()}
      idOf={({ complain_id }) => complain_id}
      renderCard={(item) => (
        <CardComplaintTicket
          item={item}
          onPress={() => service.push(name.COMPLAINT_STATUS, { complain_id: item.complain_id })}
        />
      )}
      allExperiences={translator.tCA('all_experience')}
      empty={{ title: translator.t('empty_complaint_list') }}
    />
  )
}

import { BookingList } from '@/features/booking/list/BookingList'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { CardOrderListPanel } from '../orders/CardOrderListPanel'
import { useConfirmation } from '../orders/useConfirmation'
import { orderStatusFilter, useOrderList } from './useOrderList'

export default function OrderList({ route }: ScreenProps<typeof name.ORDER_LIST>) {
  const list = useOrderList(route)
  const { confirm, confirming, sheets } = useConfirmation(list.refresh)
  const { t, tCA } = translator
  return (
    <BookingList
      list={list}
      statuses={orderStatusFilter()}
      isStatusFirst
      allExperiences={tCA('all_business')}
      idOf={({ booking_id }) => booking_id}
      renderCard={(item) => (
        <CardOrderListPanel
          data={item}
          isConfirming={item.booking_id === confirming}
          onPressConfirmation={() => confirm(item)}
        />
      )}
      extraData={confirming}
      empty={{
        title: t('you_dont_have_an_order'),
        subTitle: t('make_sure_you_add_experience_right'),
      }}
    >
      {sheets}
    </BookingList>
  )
}

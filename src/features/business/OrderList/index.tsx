import { BookingList } from '@/features/booking/cards/BookingList'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { CardOrderListPanel } from '../cards/CardOrderListPanel'
import { useConfirmation } from '../orders/useConfirmation'
import { orderStatusFilter, useOrderList } from './useOrderList'

export default function OrderList({ route }: ScreenProps<typeof name.ORDER_LIST>) {
  const list = useOrderList(route)
  const whenInFront = useWhenInFront()
  const { confirm, confirming, sheets } = useConfirmation(() => whenInFront(list.refresh))
  const { t } = translator
  return (
    <BookingList
      list={list}
      statuses={orderStatusFilter()}
      isStatusFirst
      idOf={({ booking_id }) => booking_id}
      renderCard={(item) => (
        <CardOrderListPanel
          data={item}
          isConfirming={item.booking_id === confirming}
          onPressConfirmation={() => confirm(item)}
        />
      )}
      extraData={confirming}
      empty={{ title: t('you_dont_have_an_order'), subTitle: t('make_sure_you_add_experience_right') }}
    >
      {sheets}
    </BookingList>
  )
}

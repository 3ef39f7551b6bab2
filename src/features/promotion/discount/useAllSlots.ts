import { useDispatch } from 'react-redux'
import type { Callbacks } from '@/state/request'
import { Loading } from '@/widgets/overlays/Loading'
import { promoMerchant } from '../business/actions'
import type { PromoSlotList } from '../business/records'
import { DATA_TICKET_KEY, type PromoSlots, promoSlotsOf } from './selection'

export const askForSlots = (experience_id: number, callbacks: Callbacks<PromoSlotList>) =>
  promoMerchant.getPromoSlotList({
    data: {
      experience_id,
      for_all_day_ticket_slot: '0',
      for_all_tickets: '0',
      for_all_day_slot: '0',
      ticket_name: DATA_TICKET_KEY.join(','),
    },
    ...callbacks,
  })

/** Loads every slot of an experience, and covers the app meanwhile. */
export function useAllSlots() {
  const dispatch = useDispatch()
  return (experience_id: number, take: (slots: PromoSlots) => void) =>
    void dispatch(
      askForSlots(experience_id, {
        onStart: Loading.show,
        onDone: Loading.hide,
        cb: ({ data }) => data && take(promoSlotsOf(data)),
      }),
    )
}

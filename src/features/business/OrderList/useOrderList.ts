import { useSelector } from 'react-redux'
import { useBookingFilter } from '@/features/booking/list/useBookingFilter'
import { booking } from '@/features/booking/order/actions'
import type { MerchantOrder, MerchantOrderList } from '@/features/booking/records'
import { experience } from '@/features/experience/actions'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ORDER_LIST]: {
      statusCode?: string
      statusText?: string
      /** Only the orders of one experience. */
      experienceId?: number
      experienceText?: string
    }
  }
}

const statuses: [status: string, text: TextKey][] = [
  ['all', 'all_order_states'],
  ['complete_payment', 'waiting_for_confirmation'],
  ['ongoing', 'order_in_progress'],
  ['cancel', 'order_cancelled'],
  ['complain', 'order_complained'],
  ['completed', 'order_completed'],
  ['reschedule', 'reschedule'],
]

/** The first text is shown as it is written, the others with a capital for each word. */
export const orderStatusFilter = () =>
  statuses.map(([status, text], i) => ({ status, text: i ? translator.tCA(text) : translator.t(text) }))

export function useOrderList({ params = {} }: ScreenProps<typeof name.ORDER_LIST>['route']) {
  const own = useSelector(selectors.experienceListMaster)
  const list = useBookingFilter<MerchantOrder, MerchantOrderList>(
    {
      filter: { status: params.statusCode ?? 'all', experienceId: params.experienceId ?? 'all' },
      labels: { status: params.statusText, experience: params.experienceText },
    },
    (question, isMore) => (isMore ? booking.getBookingListMore : booking.getBookingList)(question),
    ({ bookings }) => bookings,
    experience.getExperienceListMaster,
  )
  const all = translator.tCA('all_business')
  return { ...list, experiences: [{ experience_id: 'all' as const, name: all }, ...own] }
}

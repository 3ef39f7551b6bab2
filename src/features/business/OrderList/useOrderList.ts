import { useDispatch, useSelector } from 'react-redux'
import { booking } from '@/features/booking/order/actions'
import type { MerchantOrder } from '@/features/booking/records'
import { useBookingFilter } from '@/features/booking/useBookingFilter'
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

/** The texts with capitals, apart from the first. */
export const orderStatusFilter = () =>
  statuses.map(([status, text], i) => ({ status, text: i ? translator.tCA(text) : translator.t(text) }))

export function useOrderList({ params = {} }: ScreenProps<typeof name.ORDER_LIST>['route']) {
  const dispatch = useDispatch()
  const { data, meta } = useSelector(selectors.bookingList)
  const own = useSelector(selectors.experienceListMaster)
  const all = translator.tCA('all_business')
  const list = useBookingFilter(
    {
      filter: { status: params.statusCode ?? 'all', experienceId: params.experienceId ?? 'all' },
      labels: { status: params.statusText, experience: params.experienceText ?? all },
    },
    {
      list: 'bookingList',
      status: (root) => root.booking.statusGetBookingList,
      statusMore: (root) => root.booking.statusGetBookingListMore,
      more: () => void dispatch(booking.getBookingListMore()),
    },
    (filter, cb) => {
      dispatch(booking.getBookingList({ filter, cb }))
      dispatch(experience.getExperienceListMaster())
    },
  )
  // All that was held has been decided, and the next page is on its way.
  const isUsedUp = list.isAnswered && !data.length && !!meta.nextPage
  return {
    ...list,
    load: isUsedUp ? { ...list.nextPage, isLoaded: false } : list.load,
    rows: (list.isAnswered ? data : []) as MerchantOrder[],
    experiences: [{ experience_id: 'all' as const, name: all }, ...own],
  }
}

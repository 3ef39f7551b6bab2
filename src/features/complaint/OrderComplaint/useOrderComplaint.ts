import { useSelector } from 'react-redux'
import { useBookingFilter } from '@/features/booking/list/useBookingFilter'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { complaint } from '../actions'
import type { ComplaintList, ComplaintListItem, ComplaintMonthGroup } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ORDER_COMPLAINT]: { statusCode: string; statusText: string }
  }
}

export function useOrderComplaint({ params }: ScreenProps<typeof name.ORDER_COMPLAINT>['route']) {
  const booked = useSelector(selectors.dovuzezezExperienceListMaster)
  const list = useBookingFilter<ComplaintListItem, ComplaintList<ComplaintMonthGroup>>(
    { filter: { status: params.statusCode, experienceId: 'all' }, labels: { status: params.statusText } },
    (question, isMore) =>
      (isMore ? complaint.orderComplaintListMore : complaint.orderComplaintList)({ ...question }),
    ({ complains }) => complains.flatMap(({ month_name, data }) => [month_name, ...data]),
  )
  const all = translator.tCA('all_business')
  return { ...list, experiences: [{ experience_id: 'all' as const, name: all }, ...booked] }
}

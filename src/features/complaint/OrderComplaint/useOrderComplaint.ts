import { useDispatch, useSelector } from 'react-redux'
import { useBookingFilter } from '@/features/booking/useBookingFilter'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { complaint } from '../actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ORDER_COMPLAINT]: { statusCode: string; statusText: string }
  }
}

export function useOrderComplaint({ params }: ScreenProps<typeof name.ORDER_COMPLAINT>['route']) {
  const dispatch = useDispatch()
  const { complaints }: RootState['complaint']['complaintOrderList'] = useSelector(
    selectors.dataOrderComplaintList,
  )
  const booked = useSelector(selectors.dovuzezezExperienceListMaster)
  const { tCA } = translator
  const list = useBookingFilter(
    {
      filter: { status: params.statusCode, experienceId: 'all' },
      labels: { status: params.statusText, experience: tCA('all_experience') },
    },
    {
      list: 'complaintOrderList',
      status: (root) => root.complaint.statusOrderComplaintList,
      statusMore: (root) => root.complaint.statusOrderComplaintListMore,
      more: () => void dispatch(complaint.orderComplaintListMore()),
    },
    ({ status, experienceId: experience_id }, cb) =>
      void dispatch(complaint.orderComplaintList({ status, experience_id, is_first_page: '0', cb })),
  )
  return {
    ...list,
    rows: list.isAnswered ? complaints.flatMap((month) => [month.month_name, ...month.data]) : [],
    experiences: [{ experience_id: 'all' as const, name: tCA('all_business') }, ...booked],
  }
}

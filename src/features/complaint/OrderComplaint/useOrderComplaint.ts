import { useDispatch, useSelector } from 'react-redux'
import { translator } from '../../../i18n'
import type { name, ScreenProps } from '../../../navigation/name'
import { selectors } from '../../../state/selectors'
import type { RootState } from '../../../state/slices'
import { useLoadState } from '../../../state/useLoadState'
import type { BookedExperienceOption } from '../../booking/records'
import { useBookingFilter } from '../../booking/useBookingFilter'
import { complaint } from '../actions'

declare module '../../../navigation/name' {
  interface RouteParams {
    [name.ORDER_COMPLAINT]: { statusCode: string; statusText: string }
  }
}

export function useOrderComplaint({ params }: ScreenProps<typeof name.ORDER_COMPLAINT>['route']) {
  const dispatch = useDispatch()
  const { complaints }: RootState['complaint']['complaintOrderList'] = useSelector(
    selectors.dataOrderComplaintList,
  )
  const booked: BookedExperienceOption[] = useSelector(selectors.dovuzezezExperienceListMaster)
  const { tCA } = translator
  const { isAnswered, refresh, ...narrowed } = useBookingFilter(
    {
      filter: { status: params.statusCode, experienceId: 'all' },
      labels: { status: params.statusText, experience: tCA('all_experience') },
    },
    'complaintOrderList',
    ({ status, experienceId: experience_id }, cb) =>
      void dispatch(complaint.orderComplaintList({ status, experience_id, is_first_page: '0', cb })),
  )
  const more = () => void dispatch(complaint.orderComplaintListMore())
  const load = useLoadState((root) => root.complaint.statusOrderComplaintList, refresh)
  return {
    ...narrowed,
    refresh,
    rows: isAnswered ? complaints.flatMap((month) => [month.month_name, ...month.data]) : [],
    load: { ...load, isLoaded: isAnswered },
    nextPage: useLoadState((root) => root.complaint.statusOrderComplaintListMore, more),
    isRefreshing: load.isLoading && isAnswered,
    more,
    experiences: [{ experience_id: 'all' as const, name: tCA('all_business') }, ...booked],
  }
}

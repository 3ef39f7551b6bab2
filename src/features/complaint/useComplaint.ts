import { useReturn } from '@/navigation/useRefocus'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { complaint } from './actions'
import type { Complaint } from './records'

/** A complaint, for its screen: the other side may decide on it at any time. */
export function useComplaint(complain_id: number | string) {
  const { data: detail, ...load } = useAnswer<Complaint>((callbacks) =>
    complaint.getComplaintDetail({ complain_id, ...callbacks }),
  )
  useDidMount(load.load)
  useReturn(load.refresh)
  return { detail, load }
}

import { useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { complaint } from './actions'
import type { Complaint } from './records'

/** A traveller's own complaint: what was known of it until the answer comes. */
export function useComplaint(complain_id: number | string) {
  const held = useSelector(selectors.dataComplaintDetail)
  const { data, ...load } = useAnswer<Complaint>((callbacks) =>
    complaint.getComplaintDetail({ complain_id, ...callbacks }),
  )
  useDidMount(load.load)
  const isSame = String(held.complain?.complain_id) === String(complain_id)
  return { detail: data ?? (isSame ? (held as Complaint) : undefined), load }
}

import { useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { complaint } from '../actions'
import type { Complaint } from '../records'

/** What was known of a complaint: the last one that was looked at. */
export function useKnownComplaint(complain_id: number | string) {
  const held = useSelector(selectors.dataComplaintDetail)
  const isSame = String(held.complain?.complain_id) === String(complain_id)
  return isSame ? (held as Complaint) : undefined
}

/** A traveller's own complaint: what was known of it until the answer comes. */
export function useComplaint(complain_id: number | string) {
  const known = useKnownComplaint(complain_id)
  const { data, ...load } = useAnswer<Complaint>((callbacks) =>
    complaint.getComplaintDetail({ complain_id, ...callbacks }),
  )
  useDidMount(load.load)
  return { detail: data ?? known, load }
}

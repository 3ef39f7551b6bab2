import { useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { complaint } from '../actions'
import type { Complaint } from '../records'

/** The complaint as it was last loaded. Only the one opened last is kept, so others are undefined. */
export function useKnownComplaint(complain_id: number | string) {
  const held = useSelector(selectors.dataComplaintDetail)
  const isSame = String(held.complain?.complain_id) === String(complain_id)
  return isSame ? (held as Complaint) : undefined
}

/** A traveller's own complaint; until the answer comes, as it was last loaded. */
export function useComplaint(complain_id: number | string) {
  const known = useKnownComplaint(complain_id)
  const { data, ...load } = useAnswer<Complaint>((callbacks) =>
    complaint.getComplaintDetail({ complain_id, ...callbacks }),
  )
  useDidMount(load.load)
  return { detail: data ?? known, load }
}

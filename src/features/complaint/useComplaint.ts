import { useDispatch, useSelector } from 'react-redux'
import { useRecord } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { complaint } from './actions'
import type { Complaint } from './records'

const isAbout = (held: Partial<Complaint>, id: number | string): held is Complaint =>
  String(held.complain?.complain_id) === String(id)

/** The complaint that the slice holds, if it is that one: nobody shall decide on another. */
export function useHeldComplaint(id: number | string) {
  const held = useSelector(selectors.dataComplaintDetail)
  return isAbout(held, id) ? held : undefined
}

/** Loads a complaint for its screen. */
export function useComplaint(id: number | string) {
  const dispatch = useDispatch()
  const detail = useHeldComplaint(id)
  const ask = () => void dispatch(complaint.getComplaintDetail({ complain_id: String(id) }))
  useRecord(detail, ask)
  return { detail, load: useLoadState((root) => root.complaint.statusGetComplaintDetail, ask) }
}

import { type TextKey, translator } from '@/i18n'
import type { ComplaintStatus } from '../records'

export const COMPLAINT_STATUS_FILTER = [
  { id: 1, status: 'all', text: 'all_status' },
  { id: 2, status: 'pending', text: 'complaint_filed' },
  { id: 3, status: 'approve', text: 'complaint_approved' },
  { id: 4, status: 'reject', text: 'complaint_rejected' },
  { id: 5, status: 'review_admin', text: 'complaint_mediated' },
] as const satisfies { id: number; status: ComplaintStatus | 'all'; text: TextKey }[]

/** The same list with its texts in the app's present language. */
export const complaintStatusFilter = () => {
  const [all, ...others] = COMPLAINT_STATUS_FILTER
  const written = <E extends { text: TextKey }>(entry: E) => ({ ...entry, text: translator.t(entry.text) })
  return [written(all), ...others.map(written)] as const
}

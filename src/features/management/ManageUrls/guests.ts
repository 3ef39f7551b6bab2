import type { MeetingPlaces } from '@/features/business/dashboard/records'

type Guests = Partial<MeetingPlaces['slots'][number]['total_participant']>

/** How many come to a slot; nobody counts more than 35. */
export function guestsText({ total_adult, total_child }: Guests = {}) {
  const total = (Number(total_adult) || 0) + (Number(total_child) || 0)
  return total > 35 ? '35+' : String(total)
}

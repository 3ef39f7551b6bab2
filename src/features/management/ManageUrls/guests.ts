import type { MeetingPlaces } from '@/features/business/dashboard/records'

type Guests = Partial<MeetingPlaces['slots'][number]['total_participant']>

/** The number of a slot's guests, "35+" where there are more. */
export function guestsText({ total_adult, total_child }: Guests = {}) {
  const total = (Number(total_adult) || 0) + (Number(total_child) || 0)
  return total > 35 ? '35+' : String(total)
}

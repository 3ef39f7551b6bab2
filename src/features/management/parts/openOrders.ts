import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { today } from '@/utilities/time'

/** Who has booked an experience for a day ("YYYY-MM-DD"); while that lies ahead, only those who still come. */
export function openOrdersOf(experience: { experience_id: number; name: string }, day: string) {
  const [statusCode, text] =
    day < today() ? (['all', 'all_status'] as const) : (['ongoing', 'order_in_progress'] as const)
  service.push(name.ORDER_LIST, {
    statusCode,
    statusText: translator.tCA(text),
    experienceId: experience.experience_id,
    experienceText: experience.name,
    date: day,
  })
}

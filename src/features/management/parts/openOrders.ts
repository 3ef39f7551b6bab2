import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { today } from '@/utilities/time'

/** The orders of one experience: of those who still come, when it is about a day ("YYYY-MM-DD") that lies ahead. */
export function openOrdersOf(experience: { experience_id: number; name: string }, day: string) {
  const [statusCode, text] =
    day < today() ? (['all', 'all_status'] as const) : (['ongoing', 'order_in_progress'] as const)
  service.push(name.ORDER_LIST, {
    statusCode,
    statusText: translator.tCA(text),
    experienceId: experience.experience_id,
    experienceText: experience.name,
  })
}

import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

/** All orders of an experience for a day ("YYYY-MM-DD"): some may still wait to be confirmed. */
export const openOrdersOf = (experience: { experience_id: number; name: string }, day: string) =>
  service.push(name.ORDER_LIST, {
    statusCode: 'all',
    statusText: translator.tCA('all_status'),
    experienceId: experience.experience_id,
    experienceText: experience.name,
    date: day,
  })

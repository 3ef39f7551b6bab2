import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

export const openOrdersOf = (experience: { experience_id: number; name: string }) =>
  service.push(name.ORDER_LIST, {
    statusCode: 'all',
    statusText: translator.tCA('all_status'),
    experienceId: experience.experience_id,
    experienceText: experience.name,
  })

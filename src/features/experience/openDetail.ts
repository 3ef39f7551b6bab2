import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

export const openDetail = ({ experience_id }: { experience_id: number }) =>
  service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id })

/** Shows the experiences of an area. */
export const openArea = (area_id: number, area_name: string) =>
  service.navigate(name.EXPERIENCE_HOME_SEARCH, { area_id, area_name })

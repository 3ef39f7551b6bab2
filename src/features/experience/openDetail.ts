import { name } from '../../navigation/name'
import { service } from '../../navigation/service'

export const openDetail = ({ experience_id }: { experience_id: number }) =>
  service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id })

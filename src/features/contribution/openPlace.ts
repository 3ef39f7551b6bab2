import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { PlaceId } from './destination/records'

/** Opens the screen of a place; `cb` is called once it has closed. */
export const openPlace = ({ place_id }: { place_id: PlaceId }, cb?: () => void) =>
  service.push(name.DETAIL_SUIT, { place_id, cb })

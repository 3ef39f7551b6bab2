import type { DestinationRecord } from '@/features/contribution/destination/records'
import { paginationLimit } from '@/state/heldList'
import { usePagedList } from '@/state/usePagedList'
import { useUserChange } from '@/state/useUserChange'
import { useListedHearts } from '@/widgets/hearts/useWishlistFlag'
import { destination } from './filter/actions'
import type { DestinationList, DestinationSearch } from './records'

/** The places that a search finds, as a screen holds them; they follow the hearts. */
export function useDestinationList() {
  const list = usePagedList<DestinationRecord, DestinationList, DestinationSearch>(
    (params, callbacks) =>
      destination.searchWithFilter({ data: { ...params, limit: paginationLimit }, ...callbacks }),
    ({ places }) => places,
  )
  useUserChange(list.retry)
  useListedHearts('placeId', ({ place_id }) => place_id, list.setItems)
  return list
}

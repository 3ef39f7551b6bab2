import type { DestinationRecord } from '@/features/contribution/destination/records'
import { paginationLimit } from '@/state/heldList'
import { usePagedList } from '@/state/usePagedList'
import { useUserChange } from '@/state/useUserChange'
import { useListedHearts } from '@/widgets/hearts/useWishlistFlag'
import { destination } from './filter/actions'
import type { DestinationList, DestinationSearch } from './records'
import { usePositionChange } from './usePositionChange'

/**
 * The places that a search finds, as a screen holds them. They follow the hearts, and what changes with the traveller or
 * the position, without losing the row that is read. `now` gives what each request takes as it stands when it goes out.
 */
export function useDestinationList(now: (question: DestinationSearch) => DestinationSearch) {
  const list = usePagedList<DestinationRecord, DestinationList, DestinationSearch>(
    (params, callbacks) =>
      destination.searchWithFilter({
        data: { ...params, ...now(params), limit: paginationLimit },
        ...callbacks,
      }),
    ({ places }) => places,
  )
  const askAgain = () => (list.isLoading ? list.retry() : list.refresh())
  useUserChange(askAgain)
  usePositionChange(askAgain)
  useListedHearts('placeId', ({ place_id }) => place_id, list.setItems)
  return list
}

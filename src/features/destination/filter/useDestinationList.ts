import { useSelector } from 'react-redux'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { paginationLimit } from '@/state/heldList'
import { selectors } from '@/state/selectors'
import { usePagedList } from '@/state/usePagedList'
import { useUserChange } from '@/state/useUserChange'
import { useListedHearts } from '@/widgets/hearts/useWishlistFlag'
import type { DestinationList, DestinationSearch } from '../records'
import { destination } from './actions'

/**
 * The results of a search, held by the screen. A changed heart and a sign-in update them without scrolling.
 * `now` gives fields that each request reads when it is sent, such as the position.
 */
export function useDestinationList(now: (question: DestinationSearch) => DestinationSearch) {
  const isLocated = !!useSelector(selectors.userLocation)?.latitude
  const list = usePagedList<DestinationRecord, DestinationList, DestinationSearch>(
    (params, callbacks) =>
      destination.searchWithFilter({
        data: { ...params, ...now(params), limit: paginationLimit },
        ...callbacks,
      }),
    // Until a position is known the server measures from "0,0": such distances are left out.
    ({ places }) => (isLocated ? places : places.map((place) => ({ ...place, distance: undefined }))),
  )
  useUserChange(() => (list.isLoading ? list.retry() : list.refresh()))
  useListedHearts('placeId', ({ place_id }) => place_id, list.setItems)
  return list
}

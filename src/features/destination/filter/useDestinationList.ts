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
 * The places that a search finds, as a screen holds them. They follow the hearts and the traveller without losing the row
 * that is read. `now` gives what each request takes as it stands when it goes out.
 */
export function useDestinationList(now: (question: DestinationSearch) => DestinationSearch) {
  const isLocated = !!useSelector(selectors.userLocation)?.latitude
  const list = usePagedList<DestinationRecord, DestinationList, DestinationSearch>(
    (params, callbacks) =>
      destination.searchWithFilter({
        data: { ...params, ...now(params), limit: paginationLimit },
        ...callbacks,
      }),
    // What is measured from "0,0" is no distance.
    ({ places }) => (isLocated ? places : places.map((place) => ({ ...place, distance: undefined }))),
  )
  useUserChange(() => (list.isLoading ? list.retry() : list.refresh()))
  useListedHearts('placeId', ({ place_id }) => place_id, list.setItems)
  return list
}

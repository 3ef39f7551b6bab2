import type { DestinationRecord } from '@/features/contribution/destination/records'
import type { ExperienceListItem } from '@/features/experience/records'
import { usePagedList } from '@/state/usePagedList'
import { useListedHearts } from '@/widgets/hearts/useWishlistFlag'
import { wishlist } from '../actions'
import type { SavedDestinations, SavedExperiences, WishlistQuestion } from '../records'

type Where = Pick<WishlistQuestion, 'city_id' | 'collection_id' | 'is_copy'>

/** The saved items of one city or collection: all experiences, and the destinations page by page. */
export function useSavedItems(where: Where) {
  const experiences = usePagedList<ExperienceListItem, SavedExperiences, WishlistQuestion>(
    (data, callbacks) => wishlist.wishlistExperienceList({ data, ...callbacks }),
    (data) => data.experiences,
  )
  const destinations = usePagedList<DestinationRecord, SavedDestinations, WishlistQuestion>(
    (data, callbacks, isMore) =>
      (isMore ? wishlist.wishlistDestinationListMore : wishlist.wishlistDestinationList)({
        data,
        ...callbacks,
      }),
    (data) => data.destinations,
  )
  useListedHearts('experienceId', ({ experience_id }) => experience_id, experiences.setItems)
  useListedHearts('placeId', ({ place_id }) => place_id, destinations.setItems)

  const load = () => {
    experiences.load({ ...where, limit: 1000 })
    destinations.load({ ...where, limit: 20 })
  }
  return {
    experiences,
    destinations,
    load,
    /** Loads again in the background, while people keep their place in the list. */
    refresh() {
      experiences.refresh()
      destinations.refresh()
    },
    isLoading: experiences.isLoading || destinations.isLoading,
    /** Both lists have come: only then is it certain that nothing is saved. */
    isLoaded: experiences.isLoaded && destinations.isLoaded,
    hasFailed: experiences.hasFailed || destinations.hasFailed,
    retry: load,
  }
}

export type SavedItemsState = ReturnType<typeof useSavedItems>

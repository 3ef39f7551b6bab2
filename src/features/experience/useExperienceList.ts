import { usePagedList } from '../../state/usePagedList'
import { useAppEvent } from '../../widgets'
import { experience } from './actions'
import type { ExperienceList, ExperienceListItem, ExperienceSearchParams } from './records'

/**
 * A list of experiences that a screen holds. It follows the hearts, so that cards drawn again show them as they are.
 * `now` gives what each request takes as it stands when it goes out.
 */
export function useExperienceList(now?: () => ExperienceSearchParams) {
  const list = usePagedList<ExperienceListItem, ExperienceList, ExperienceSearchParams>(
    (params, callbacks, isMore) =>
      (isMore ? experience.getListExperienceLoadMore : experience.getListExperience)({
        data: { ...params, ...now?.() },
        ...callbacks,
      }),
    ({ experiences }) => experiences,
  )
  useAppEvent('TOGGLE_WISHLIST_EXPERIENCE', ({ experienceId, isWishlist }) =>
    list.setItems((items) => marked(items, experienceId, isWishlist)),
  )
  return list
}

/** The very list where nothing changes, so that nothing is drawn. */
function marked(items: ExperienceListItem[], id: unknown, isWishlist: boolean) {
  const is_wishlist: 1 | 0 = isWishlist ? 1 : 0
  const changes = (item: ExperienceListItem) => item.experience_id === id && item.is_wishlist !== is_wishlist
  return items.some(changes) ? items.map((item) => (changes(item) ? { ...item, is_wishlist } : item)) : items
}

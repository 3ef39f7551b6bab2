import { usePagedList } from '@/state/usePagedList'
import { useListedHearts } from '@/widgets/hearts/useWishlistFlag'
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
  useListedHearts('experienceId', ({ experience_id }) => experience_id, list.setItems)
  return list
}

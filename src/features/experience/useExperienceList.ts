import { usePagedList } from '@/state/usePagedList'
import { useListedHearts } from '@/widgets/hearts/useWishlistFlag'
import { experience } from './actions'
import type { ExperienceList, ExperienceListItem, ExperienceSearchParams } from './records'

/**
 * The list of experiences on a screen. If an experience is saved elsewhere, its heart changes here, too.
 * `now` is called for every request and returns fields that may have changed meanwhile, such as the day.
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

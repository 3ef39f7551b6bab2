import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { usePagedList } from '@/state/usePagedList'
import { useUserChange } from '@/state/useUserChange'
import { useDidMount } from '@/utilities/hooks'
import { useAppEvent } from '@/widgets/events'
import type { DestinationReviewList, ReviewRecord } from '../records'
import { type PlaceReviews, type ReviewFilter, review } from '../review/actions'
import { markReported } from '../review/marks'
import { withNextPage } from '../review/rows'

export function useAllReview(place_id: number | string, loadReasons: () => void) {
  const list = usePagedList<ReviewRecord, DestinationReviewList & { next_page?: number }, PlaceReviews>(
    (question, callbacks, isMore) =>
      (isMore ? review.getListReviewMore : review.getListReview)({
        ...question,
        ...withNextPage<DestinationReviewList>(callbacks, question.page, (data) => data.review_total),
      }),
    (data) => data.review_list,
  )
  // The filter of the reviews that are shown. A new one takes its place once its reviews have loaded.
  const filter: ReviewFilter = list.params?.filter ?? {}
  const load = () => list.load({ place_id, filter })
  useDidMount(() => {
    load()
    loadReasons()
  })
  // Which reviews can be reported depends on who is signed in.
  useUserChange(load)
  useAppEvent('PLACE_REVIEWED', (about) => String(about.place_id) === String(place_id) && list.refresh())
  useAppEvent('REVIEW_REPORTED', (about) =>
    list.setItems((all) => all.map((each) => markReported(each, about))),
  )

  return {
    ...list,
    load,
    summary: list.first?.summary,
    isFiltered: Object.values(filter).some(Boolean),
    openFilter: () =>
      service.push(name.REVIEW_FILTER, {
        filter,
        // Reviews from the outside place directory can't be sorted or filtered.
        isForeign: list.first?.source === 'foursquare',
        cb: (chosen, isApplied) => list.load({ place_id, filter: chosen, isApplied }),
      }),
  }
}

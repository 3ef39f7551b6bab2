import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useRecord } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useUserChange } from '@/state/useUserChange'
import { usePlaceInFront } from '../rating/usePlaceInFront'
import type { ReviewRecord } from '../records'
import { review } from '../review/actions'

export function useAllReview(place_id: number | string, loadReasons: () => void) {
  const dispatch = useDispatch()
  usePlaceInFront(place_id)
  const ask = () => void dispatch(review.getListReview({ place_id }))
  const _onLoadMore = () => void dispatch(review.getListReviewMore({ place_id }))
  function _onRefresh() {
    ask()
    loadReasons()
  }
  // The next destination begins without a filter.
  useEffect(() => () => void dispatch(review.clear()), [])
  // Which of them may be reported.
  useUserChange(ask)

  const load = useLoadState((root) => root.review.statusGetListReview, _onRefresh)
  const { data }: { data: ReviewRecord[] } = useSelector(selectors.listReview)
  const summary = useSelector(selectors.summaryListReview)
  // Another destination's reviews may have been read above, and cleared.
  useRecord(data.length || load.isLoading, _onRefresh)
  const isApplied = useSelector(selectors.isAllReviewFilterApplied)
  const order = useSelector(selectors.reviewFilterSortId)
  const media = useSelector(selectors.reviewFilterMediaId)
  const rating = useSelector(selectors.reviewFilterRateId)
  return {
    items: load.isLoading ? [] : data,
    load,
    nextPage: useLoadState((root) => root.review.statusGetListReviewMore, _onLoadMore),
    more: _onLoadMore,
    summary,
    // A reload keeps the filter, though it does not count as applied: it must stay in reach when nothing passes it.
    isFiltered: [isApplied, order, media, rating].some(Boolean),
  }
}

import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { useRecord } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import type { ContributionRecord, ReviewRecord } from '../records'
import { review } from '../review/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    /** `data` is the review as the list before held it. */
    [name.REVIEW_DETAIL]: { review_id: number; data: ReviewRecord | ContributionRecord }
  }
}

export interface ReviewDetailProps extends ScreenProps<typeof name.REVIEW_DETAIL> {
  navigation: { setParams(params: { title?: string }): void }
}

export function useReviewDetail({ route, navigation }: ReviewDetailProps) {
  const { review_id, data } = route.params
  const dispatch = useDispatch()
  // The server knows nothing more of reviews from the outside directory.
  const isForeign = 'source' in data && data.source === 'foursquare'
  const isExperience = !!data.experience_id
  const ofExperience = useSelector(selectors.getDetailReviewExperience)
  const ofDestination = useSelector(selectors.reviewDetail)

  function _onRefresh() {
    if (isForeign) return
    if (isExperience) dispatch(review.getDetailReviewExperience({ data: { review_id } }))
    else dispatch(review.getReviewDetail({ review_id }))
  }
  const load = useLoadState((root) => root.review.statusGetReviewDetail, _onRefresh)

  const held = isExperience ? ofExperience : ofDestination
  // After a refusal the store still holds the review that was opened before.
  const shown = isForeign
    ? (data as ReviewRecord)
    : held.review_id === review_id
      ? (held as ReviewRecord)
      : undefined
  // Another review may have been opened above this one.
  useRecord(shown, _onRefresh)
  const title = isExperience ? shown?.experience_name : shown?.place_name
  useEffect(() => navigation.setParams({ title }), [title])

  return { shown, load, title }
}

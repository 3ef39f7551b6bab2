import { useEffect } from 'react'
import { name, type ScreenProps } from '@/navigation/name'
import { useAnswer } from '@/state/useAnswer'
import { useAppEvent } from '@/widgets/events'
import type { ContributionRecord, ReviewRecord } from '../records'
import { review } from '../review/actions'
import { markReported } from '../review/marks'

declare module '@/navigation/name' {
  interface RouteParams {
    /** `data` is the review as the list that opens this screen has it. */
    [name.REVIEW_DETAIL]: { review_id: number; data: ReviewRecord | ContributionRecord }
  }
}

export interface ReviewDetailProps extends ScreenProps<typeof name.REVIEW_DETAIL> {
  navigation: { setParams(params: { title?: string }): void }
}

export function useReviewDetail({ route, navigation }: ReviewDetailProps) {
  const { review_id, data } = route.params
  // The server knows no more about a review from the outside place directory than `data` says.
  const isForeign = 'source' in data && data.source === 'foursquare'
  const isExperience = !!data.experience_id
  const answer = useAnswer<ReviewRecord>((callbacks) =>
    isExperience
      ? review.getDetailReviewExperience({ data: { review_id }, ...callbacks })
      : review.getReviewDetail({ review_id, ...callbacks }),
  )
  useEffect(() => {
    if (!isForeign) answer.load()
  }, [])
  useAppEvent('REVIEW_REPORTED', (about) => answer.setData((now) => markReported(now, about)))

  const shown = isForeign ? (data as ReviewRecord) : answer.data
  const title = isExperience ? shown?.experience_name : shown?.place_name
  useEffect(() => navigation.setParams({ title }), [title])

  return { shown, load: answer, title }
}

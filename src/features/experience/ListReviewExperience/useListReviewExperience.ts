import { useEffect } from 'react'
import type { ReviewList } from '@/features/contribution/records'
import { useReportSheet } from '@/features/contribution/report/useReportSheet'
import { paginationLimit } from '@/state/heldList'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { experience } from '../actions'

export function useListReviewExperience(experience_id: number) {
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet(experience.setReportReview)
  const answer = useAnswer<ReviewList>((callbacks) =>
    experience.getReviewExperience({
      data: { experience_id, page: 1, limit: paginationLimit },
      ...callbacks,
    }),
  )

  useEffect(() => {
    loadReasons()
    answer.load()
  }, [])
  // Whether a review can be reported depends on who is signed in.
  useUserChange(answer.load)

  return { answer, _onOpenSheet, reportSheet }
}

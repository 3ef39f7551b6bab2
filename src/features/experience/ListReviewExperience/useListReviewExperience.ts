import { useEffect } from 'react'
import { useAnswer } from '../../../state/useAnswer'
import { useUserChange } from '../../../state/useUserChange'
import type { ReviewList } from '../../contribution/records'
import { useReportSheet } from '../../contribution/sheets/useReportSheet'
import { experience } from '../actions'
import { paginationLimit } from '../slice'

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
  // Which of them may be reported.
  useUserChange(answer.load)

  return { answer, _onOpenSheet, reportSheet }
}

import { useEffect, useState } from 'react'
import { isAccepted } from '../../../../api/reply'
import { useAnswer } from '../../../../state/useAnswer'
import type { ReviewList } from '../../../contribution/records'
import { useReportSheet } from '../../../contribution/sheets/useReportSheet'
import { experience } from '../../actions'
import { paginationLimit } from '../../slice'

export function useListReviewExperience(experience_id: number) {
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet(experience.setReportReview)
  const [detailReview, setDetailReview] = useState<ReviewList>()
  const { isLoading, load } = useAnswer<ReviewList>(
    (callbacks) =>
      experience.getReviewExperience({
        data: { experience_id, page: 1, limit: paginationLimit },
        ...callbacks,
      }),
    (reply) => isAccepted(reply) && setDetailReview(reply.data),
  )

  useEffect(() => {
    loadReasons()
    load()
  }, [])

  return { isLoading, detailReview, _onOpenSheet, reportSheet }
}

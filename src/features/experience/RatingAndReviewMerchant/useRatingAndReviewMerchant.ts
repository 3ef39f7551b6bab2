import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { ReviewList, ReviewRecord } from '@/features/contribution/records'
import { useReportSheet } from '@/features/contribution/report/useReportSheet'
import { review } from '@/features/contribution/review/actions'
import { usePagedList } from '@/state/usePagedList'

interface Question {
  bussiness_id: number
  page?: number
}

export function useRatingAndReviewMerchant(bussiness_id: number) {
  const dispatch = useDispatch()
  const { loadReasons, ...report } = useReportSheet()
  const list = usePagedList<ReviewRecord, ReviewList, Question>(
    (question, callbacks, isMore) =>
      (isMore ? review.getReviewListMerchantMore : review.getReviewListMerchant)({
        ...question,
        ...callbacks,
      }),
    ({ reviews }) => reviews,
  )

  function onRefresh() {
    list.load({ bussiness_id })
    loadReasons()
  }
  useEffect(() => {
    onRefresh()
    return () => void dispatch(review.clear())
  }, [])

  return { list, onRefresh, ...report }
}

import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { ReviewRecord } from '@/features/contribution/records'
import { review } from '@/features/contribution/review/actions'
import { name, type ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.DETAIL_REVIEW_EXPERIENCE]: { data: ReviewRecord; from?: 'reviewListMerchant' }
  }
}

export interface ReviewDetailProps extends ScreenProps<typeof name.DETAIL_REVIEW_EXPERIENCE> {
  navigation: { setParams(params: { title?: string }): void }
}

export function useReviewDetailExperience({ route, navigation }: ReviewDetailProps) {
  const { data } = route.params
  const dispatch = useDispatch()
  // The server knows nothing of reviews from the outside directory.
  const isForeign = data.source === 'foursquare'
  const [isLoading, setLoading] = useState(!isForeign)
  const detailReview = useSelector(selectors.getDetailReviewExperience)

  useEffect(() => {
    if (isForeign) navigation.setParams({ title: data.place_name })
    else
      dispatch(
        review.getDetailReviewExperience({
          data: { review_id: data.review_id },
          onDone: () => setLoading(false),
        }),
      )
  }, [])

  // After a refusal the store still holds the review that was opened before.
  return {
    isLoading,
    review: detailReview.review_id === data.review_id ? { ...data, ...detailReview } : data,
  }
}

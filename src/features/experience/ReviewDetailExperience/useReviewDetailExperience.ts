import type { ReviewRecord } from '@/features/contribution/records'
import { review } from '@/features/contribution/review/actions'
import type { name, ScreenProps } from '@/navigation/name'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'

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
  // Reviews from the outside directory of places can't be loaded from our server.
  const isForeign = data.source === 'foursquare'
  const answer = useAnswer<ReviewRecord>((callbacks) =>
    review.getDetailReviewExperience({ data: { review_id: data.review_id }, ...callbacks }),
  )
  useDidMount(() => (isForeign ? navigation.setParams({ title: data.place_name }) : answer.load()))

  return {
    isLoading: !isForeign && answer.isLoading,
    /** If the review can't be loaded, it shows what the list had. */
    review: { ...data, ...answer.data },
  }
}

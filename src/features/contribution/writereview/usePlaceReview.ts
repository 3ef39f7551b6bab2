import { ImgSuccessReview } from '@/asset/images'
import { translator } from '@/i18n'
import { thankOnSheet } from '@/widgets/drafts/thank'
import { useReview } from '../drafts/useReview'
import { writereview } from './actions'

/** The same review of a place on both of its screens. */
export function usePlaceReview(place_id: number | string) {
  const { t } = translator
  return useReview(reviewOf(place_id), {
    upload: (files) => writereview.uploadWriteReviewPhotos({ place_id, ...files }),
    thank: thankOnSheet({
      image: ImgSuccessReview,
      title: t('review_success_sent'),
      description: t('thanks_for_sharing_live_moment'),
    }),
  })
}

export const reviewOf = (place_id: number | string) => `review ${place_id}`

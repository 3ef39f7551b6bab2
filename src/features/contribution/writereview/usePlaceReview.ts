import { ImgSuccessReview } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { useReview } from '../drafts/useReview'
import { writereview } from './actions'

/** The same review of a place on both of its screens. */
export function usePlaceReview(place_id: number | string) {
  const { t } = translator
  return useReview(reviewOf(place_id), {
    upload: (files) => writereview.uploadWriteReviewPhotos({ place_id, ...files }),
    leave: () => service.close(name.WRITE_REVIEW, name.RATING),
    thank: () =>
      SheetInfo.open({
        closeButton: true,
        image: ImgSuccessReview,
        title: t('review_success_sent'),
        description: t('thanks_for_sharing_live_moment'),
      }),
  })
}

export const reviewOf = (place_id: number | string) => `review ${place_id}`

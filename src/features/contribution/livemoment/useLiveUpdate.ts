import { ImgSuccessReview, ImgSuccessSendLiveMoment } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { useReview } from '../drafts/useReview'
import type { RatingCategory } from '../records'
import { liveMoment } from './actions'

/** The same answer to a request on both of its screens; the second makes it a full review. Its thanks lead home. */
export function useLiveUpdate(liveMomentId: number | string, isFull = false) {
  const { t } = translator
  const { create, ...update } = useReview(`live moment ${liveMomentId}`, {
    upload: liveMoment.uploadLiveMomentPhotos,
    leave: () => service.close(name.REQUEST_LIVE_MOMENT, name.REQUEST_LIVE_MOMENT_RATING),
    thank: () =>
      SheetInfo.open({
        image: isFull ? ImgSuccessReview : ImgSuccessSendLiveMoment,
        title: t(isFull ? 'review_sent' : 'live_update_sent'),
        description: t('thanks_for_sharing_live_moment'),
        buttonPrimary: { label: t('goto_homepage'), onPress: SheetInfo.close },
        onClose: () => service.navigate(name.HOME),
      }),
    onRefused: () => alert(t('fail_create_review')),
  })
  const { media, level, amenities, text } = update.written
  return {
    ...update,
    send: (ratings: (RatingCategory & { rating_value: number })[] = []) =>
      create(media, (callbacks) =>
        liveMoment.createLiveUpdate({
          ...{ liveMomentId, ratings, crowdLevel: level, amenities_id: amenities },
          reviewText: isFull ? text : null,
          isFullReview: isFull ? '1' : '0',
          ...callbacks,
        }),
      ),
  }
}

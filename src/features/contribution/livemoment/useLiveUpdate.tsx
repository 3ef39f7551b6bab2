import { useRef } from 'react'
import { useSelector } from 'react-redux'
import { ImgSuccessReview, ImgSuccessSendLiveMoment } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { useReviewRoad } from '../rating/useReviewRoad'
import { type LiveUpdate, liveMoment } from './actions'

/** Sends the draft as the answer to a request, with its photos. The thanks lead home, however they are closed. */
export function useLiveUpdate(update: LiveUpdate) {
  const medias = useSelector(selectors.liveMomentPhotosVideos)
  const sheet = useRef<SheetHandle>(null)
  const created = useSelector((root: RootState) => root.live_moment.createdReview)
  const road = useReviewRoad({
    created,
    create: (callbacks) => liveMoment.createLiveUpdate({ ...update, ...callbacks }),
    upload: (reviewId, callbacks) => liveMoment.uploadLiveMomentPhotos({ reviewId, medias, ...callbacks }),
    onSent: () => sheet.current?._onOpen(),
    onRefused: () => alert('Fail create review'),
  })
  const { t } = translator
  const isFull = update.isFullReview === '1'
  const thanks = (
    <SuccessPopUpSheet
      ref={sheet}
      withImage
      successImage={isFull ? ImgSuccessReview : ImgSuccessSendLiveMoment}
      title={t(isFull ? 'review_sent' : 'live_update_sent')}
      desc={t('thanks_for_sharing_live_moment')}
      buttonText={t('goto_homepage')}
      onPress={() => sheet.current?._onClose()}
      closeFnc={() => service.navigate(name.HOME)}
    />
  )
  return { ...road, thanks }
}

import { ImgSuccessReview, ImgSuccessSendLiveMoment } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import type { PlaceId } from '../destination/records'
import { liveMoment } from '../livemoment/actions'
import type { RatedCategory } from '../records'
import { usePlaceSeen } from '../writereview/PlaceSeen'
import { useReview } from '../writereview/useReview'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REQUEST_LIVE_MOMENT]: { live_moment_id: number | string; place_id: PlaceId }
  }
}

/** Sends the answer to a request for a live moment, on its own or as part of a full review. */
export function useLiveUpdate({ params }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT>['route']) {
  const place = usePlaceSeen()
  const { media, level, amenities } = place.seen
  const send = useReview(liveMoment.uploadLiveMomentPhotos)
  const { t } = translator

  const onSend = (full?: { ratings: RatedCategory[]; text: string }) =>
    send({
      create: (callbacks) =>
        liveMoment.createLiveUpdate({
          ...{ liveMomentId: params.live_moment_id, crowdLevel: level, amenities_id: amenities },
          ratings: full?.ratings ?? [],
          reviewText: full?.text ?? null,
          isFullReview: full ? '1' : '0',
          ...callbacks,
        }),
      medias: media,
      onSent() {
        service.pop(full ? 2 : 1)
        SheetInfo.open({
          image: full ? ImgSuccessReview : ImgSuccessSendLiveMoment,
          title: t(full ? 'review_sent' : 'live_update_sent'),
          description: t('thanks_for_sharing_live_moment'),
          buttonPrimary: { label: t('goto_homepage'), onPress: SheetInfo.close },
          onClose: () => service.navigate(name.HOME),
        })
      },
    })

  return {
    place,
    isComplete: media.length > 0 && level > 0 && amenities.length > 0,
    onSend: () => onSend(),
    onFullReview: () => service.push(name.REQUEST_LIVE_MOMENT_RATING, { onSend }),
  }
}

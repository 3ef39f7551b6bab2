import { ImgSuccessReview } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import type { PlaceId } from '../destination/records'
import { writereview } from '../writereview/actions'
import { usePlaceSeen } from '../writereview/PlaceSeen'
import { useReview } from '../writereview/useReview'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WRITE_REVIEW]: { place_id: PlaceId }
  }
}

export function useWriteReviewStep1({ params }: ScreenProps<typeof name.WRITE_REVIEW>['route']) {
  const { place_id } = params
  const place = usePlaceSeen()
  const send = useReview((files) => writereview.uploadWriteReviewPhotos({ place_id, ...files }))
  const { t } = translator

  function onNext() {
    const { media, level, amenities } = place.seen
    service.push(name.RATING, {
      onSend: (ratings, reviewText) =>
        send({
          create: (callbacks) =>
            writereview.createWriteReview({
              ...{ place_id, ratings, reviewText, crowdLevel: level, amenities_id: amenities },
              ...callbacks,
            }),
          medias: media,
          onSent() {
            service.pop(2)
            SheetInfo.open({
              closeButton: true,
              image: ImgSuccessReview,
              title: t('review_success_sent'),
              description: t('thanks_for_sharing_live_moment'),
            })
          },
        }),
    })
  }
  return { ...place, onNext }
}

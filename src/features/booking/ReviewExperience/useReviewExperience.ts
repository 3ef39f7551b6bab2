import { isAccepted } from '@/api/reply'
import { ImgSuccessReview } from '@/asset/images'
import type { ReviewPoint } from '@/features/contribution/records'
import { writereview } from '@/features/contribution/writereview/actions'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import type { PickedMedia } from '@/utilities/media'
import { useDraft } from '@/widgets/drafts/useDraft'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { useBooking } from '../ticket/useBooking'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REVIEW_EXPERIENCE]: { bookingId: number; experienceId: number }
  }
}

const blank = { media: [] as PickedMedia[], score: 0, chosen: [] as number[], text: '' }

export function useReviewExperience({ params }: ScreenProps<typeof name.REVIEW_EXPERIENCE>['route']) {
  const { bookingId, experienceId } = params
  const { tickets } = useBooking(bookingId)
  const points = useAnswer<ReviewPoint[]>((callbacks) =>
    writereview.listPointReview({ experience_id: experienceId, ...callbacks }),
  )
  useDidMount(points.load)
  const draft = useDraft(`booking ${bookingId}`, blank)
  const { media, score, chosen, text } = draft.written
  const { t } = translator

  const onSend = () =>
    draft.send(
      (callbacks) =>
        writereview.createBookingReview({
          ...{ booking_id: bookingId, review: text, media, point_id: chosen.join(','), rating: score },
          ...callbacks,
        }),
      (reply) => {
        if (!isAccepted(reply)) return
        draft.arrive(name.REVIEW_EXPERIENCE)
        SheetInfo.open({
          closeButton: true,
          image: ImgSuccessReview,
          title: t('review_success_sent'),
          description: t('thanks_for_sharing_live_moment'),
        })
      },
    )

  return {
    ...draft,
    experience: tickets[0]?.experience,
    points,
    canSend: media.length > 0 && score > 0 && chosen.length > 0,
    onSend,
    togglePoint: (id: number) =>
      draft.write({ chosen: chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id] }),
  }
}

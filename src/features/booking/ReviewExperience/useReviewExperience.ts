import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { ImgSuccessReview } from '@/asset/images'
import type { ReviewPoint } from '@/features/contribution/records'
import { writereview } from '@/features/contribution/writereview/actions'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import type { PickedMedia } from '@/utilities/media'
import { cancellableUpload } from '@/widgets/media/useUpload'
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
  const dispatch = useDispatch()
  const { tickets } = useBooking(bookingId)
  const points = useAnswer<ReviewPoint[]>((callbacks) =>
    writereview.listPointReview({ experience_id: experienceId, ...callbacks }),
  )
  useDidMount(points.load)
  const [written, setWritten] = useState(blank)
  const { media, score, chosen, text } = written
  const write = (fields: Partial<typeof blank>) => setWritten((now) => ({ ...now, ...fields }))
  const { t } = translator

  const onSend = () =>
    dispatch(
      writereview.createBookingReview({
        ...{ booking_id: bookingId, review: text, media, point_id: chosen.join(','), rating: score },
        ...cancellableUpload(),
        cb() {
          service.pop()
          SheetInfo.open({
            closeButton: true,
            image: ImgSuccessReview,
            title: t('review_success_sent'),
            description: t('thanks_for_sharing_live_moment'),
          })
        },
      }),
    )

  return {
    ...{ written, write, points, onSend },
    experience: tickets[0]?.experience,
    canSend: media.length > 0 && score > 0 && chosen.length > 0,
    togglePoint: (id: number) =>
      write({ chosen: chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id] }),
  }
}

import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ReviewPoint } from '@/features/contribution/records'
import { writereview } from '@/features/contribution/writereview/actions'
import type { name, ScreenProps } from '@/navigation/name'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { useUpload } from '@/widgets/media/useUpload'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { useBooking } from '../ticket/useBooking'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REVIEW_EXPERIENCE]: { bookingId: number; experienceId: number }
  }
}

export function useReviewExperience({ params }: ScreenProps<typeof name.REVIEW_EXPERIENCE>['route']) {
  const { bookingId, experienceId } = params
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { tickets } = useBooking(bookingId)
  const points = useAnswer<ReviewPoint[]>((callbacks) =>
    writereview.listPointReview({ experience_id: experienceId, ...callbacks }),
  )
  const [media, setMedia] = useState<PickedMedia[]>([])
  const [score, setScore] = useState(0)
  const [chosen, setChosen] = useState<number[]>([])
  const [text, setText] = useState('')
  const { isBusy, sending, unlessBusy } = useSending()
  const { upload, progress } = useUpload()
  const successSheet = useRef<SheetHandle>(null)

  useDidMount(points.load)

  const canSend = media.length > 0 && score > 0 && chosen.length > 0
  const onSend = () =>
    unlessBusy(() => {
      dispatch(
        writereview.createBookingReview({
          ...{ booking_id: bookingId, review: text, media, point_id: chosen.join(','), rating: score },
          ...sending,
          ...upload(),
          cb: () => whenInFront(() => successSheet.current?._onOpen()),
        }),
      )
    })

  return {
    ...{ media, setMedia, score, setScore, chosen, text, setText, canSend, onSend, successSheet },
    experience: tickets[0]?.experience,
    points,
    togglePoint: (id: number) =>
      setChosen(chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id]),
    isBusy,
    progress: isBusy ? progress : undefined,
  }
}

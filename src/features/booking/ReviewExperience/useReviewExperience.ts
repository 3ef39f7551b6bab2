import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { writereview } from '@/features/contribution/writereview/actions'
import type { name, ScreenProps } from '@/navigation/name'
import { useRefocus } from '@/navigation/useRefocus'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { useUpload } from '@/widgets/media/useUpload'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { myTicket } from '../ticket/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REVIEW_EXPERIENCE]: { bookingId: number; experienceId: number }
  }
}

export function useReviewExperience({ params }: ScreenProps<typeof name.REVIEW_EXPERIENCE>['route']) {
  const { bookingId, experienceId } = params
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const tickets = useSelector(selectors.myTicketDetail)
  const points = useSelector(selectors.listPointReview)
  const isLoading = useSelector(selectors.isLoadingCreateBookingReview)
  const [media, setMedia] = useState<PickedMedia[]>([])
  const [score, setScore] = useState(0)
  const [chosen, setChosen] = useState<number[]>([])
  const [text, setText] = useState('')
  const { isBusy, sending, unlessBusy } = useSending()
  const { upload, progress } = useUpload()
  const successSheet = useRef<SheetHandle>(null)

  const askPoints = () => void dispatch(writereview.listPointReview({ experience_id: experienceId }))
  function ask() {
    askPoints()
    dispatch(myTicket.getMyTicketDetail({ bookingId }))
  }
  useDidMount(ask)
  // The slices may hold those of another booking, which was looked at above this screen.
  useRefocus(ask)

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
    experience: (tickets || []).find(({ booking_id }) => String(booking_id) === String(bookingId))
      ?.experience,
    points,
    pointsLoad: useLoadState((root) => root.writereview.statusListPointReview, askPoints),
    togglePoint: (id: number) =>
      setChosen(chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id]),
    isLoading,
    progress: isBusy ? progress : undefined,
  }
}

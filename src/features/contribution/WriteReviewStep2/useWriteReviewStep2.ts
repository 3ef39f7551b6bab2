import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '../../../api/reply'
import { replayed } from '../../../state/chain'
import { selectors } from '../../../state/selectors'
import { type SheetHandle, useSending, useUpload } from '../../../widgets'
import { writereview } from '../actions'
import { useRatings } from '../rating/useRatings'

export function useWriteReviewStep2() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const text: string = useSelector(selectors.getReviewText)
  const crowdLevel: number = useSelector(selectors.selectedCrowdLevel)
  const medias = useSelector(selectors.getReviewPhotosVideos)
  const { questions, given, isComplete } = useRatings()
  const [hasTried, setTried] = useState(false)
  const [isUploading, setUploading] = useState(false)
  const { isBusy, sending, unlessBusy } = useSending()
  const { upload, progress } = useUpload()
  const successSheet = useRef<SheetHandle>(null)
  // The server has the review already when only its files did not arrive.
  const created = useRef<number>(undefined)

  /** Follows the review at once: nobody can press in between. */
  const sendFiles = (reviewId: number) =>
    dispatch(
      replayed(
        writereview.uploadWriteReviewPhotos({
          reviewId,
          medias,
          ...upload(),
          onStart() {
            sending.onStart()
            setUploading(true)
          },
          onDone() {
            sending.onDone()
            setUploading(false)
          },
          cb: (reply) => {
            if (isAccepted(reply) && navigation.isFocused()) successSheet.current?._onOpen()
          },
        }),
      ),
    )

  const _onSend = () =>
    unlessBusy(() => {
      if (!isComplete) return setTried(true)
      if (created.current) return sendFiles(created.current)
      dispatch(
        writereview.createWriteReview({
          crowdLevel,
          ratings: questions.categories.flatMap(
            ({ rating_id }) => given.find((each) => each.rating_id === rating_id) ?? [],
          ),
          reviewText: text,
          ...sending,
          cb(reply) {
            if (!isAccepted(reply) || reply.data?.review.status !== 'Published') return
            created.current = reply.data.review.review_id
            sendFiles(created.current)
          },
        }),
      )
    })

  return {
    questions,
    hasTried,
    text,
    setText: (typed: string) => dispatch(writereview.setReviewText({ text: typed })),
    isBusy,
    progress: isUploading ? progress : undefined,
    _onSend,
    successSheet,
  }
}

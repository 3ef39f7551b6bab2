import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { replayed } from '@/state/chain'
import type { Callbacks } from '@/state/request'
import { useSending } from '@/widgets/inputs/useSending'
import { useUpload } from '@/widgets/media/useUpload'
import { Toast } from '@/widgets/overlays/Toast'
import type { CreatedReview } from '../records'

interface Road {
  /** The draft's review, when the server has it already and only its files did not arrive. */
  created?: number
  create(callbacks: Callbacks<CreatedReview>): Action
  upload(reviewId: number, callbacks: Callbacks): Action
  /** The review and its files are there, and the screen is in front. */
  onSent(): void
  /** The server does not publish it; the error panel has told why. */
  onRefused?(): void
}

/** Creates a review, and then sends its files. */
export function useReviewRoad({ created, create, upload, onSent, onRefused }: Road) {
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { isBusy, sending, unlessBusy } = useSending()
  const { upload: watch, progress } = useUpload()
  const [isUploading, setUploading] = useState(false)

  /** Follows the review at once: nobody can press in between. */
  const sendFiles = (reviewId: number) =>
    dispatch(
      replayed(
        upload(reviewId, {
          ...watch(),
          onStart() {
            sending.onStart()
            setUploading(true)
          },
          onDone() {
            sending.onDone()
            setUploading(false)
          },
          cb(reply: Reply) {
            if (isAccepted(reply)) whenInFront(onSent)
          },
        }),
      ),
    )

  const onSend = () =>
    unlessBusy(() => {
      if (created) return sendFiles(created)
      dispatch(
        create({
          ...sending,
          cb(reply) {
            const review = isAccepted(reply) ? reply.data?.review : undefined
            if (review?.status !== 'Published') return onRefused?.()
            sendFiles(review.review_id)
          },
        }),
      )
    })

  /** The review is there already: who gives up must know. */
  function onGiveUp() {
    progress.onGiveUp()
    Toast.show({ type: 'default', props: { text: translator.t('published_without_media') } })
  }

  return { isBusy, progress: isUploading ? { ...progress, onGiveUp } : undefined, onSend }
}

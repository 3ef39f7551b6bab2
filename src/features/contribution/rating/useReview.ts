import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted } from '@/api/reply'
import type { Callbacks } from '@/state/request'
import type { PickedMedia } from '@/utilities/media'
import { blockingUpload } from '@/widgets/media/useUpload'
import { Loading } from '@/widgets/overlays/Loading'
import type { CreatedReview } from '../records'

interface Review {
  create(callbacks: Callbacks<CreatedReview>): Action
  medias: readonly PickedMedia[]
  onSent(): void
}
type Upload = (files: { reviewId: number; medias: readonly PickedMedia[] } & Callbacks) => Action

/** Sends a review, then its files. Once it is published only the files go again: else there would be two of it. */
export function useReview(upload: Upload) {
  const dispatch = useDispatch()
  const published = useRef<number>(undefined)

  return ({ create, medias, onSent }: Review) => {
    function sendFiles() {
      const reviewId = published.current
      if (!reviewId) return
      const cb: Callbacks['cb'] = (reply) => isAccepted(reply) && onSent()
      dispatch(upload({ reviewId, medias, ...blockingUpload(), cb }))
    }
    if (published.current) return sendFiles()
    dispatch(
      create({
        onStart: Loading.show,
        cb({ data }) {
          if (data?.review.status === 'Published') published.current = data.review.review_id
        },
        onDone() {
          Loading.hide()
          sendFiles()
        },
      }),
    )
  }
}

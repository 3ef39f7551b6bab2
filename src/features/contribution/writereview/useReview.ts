import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import type { Callbacks } from '@/state/request'
import type { PickedMedia } from '@/utilities/media'
import { heldUpload } from '@/widgets/media/useUpload'
import type { CreatedReview } from '../records'

interface Review {
  create(callbacks: Callbacks<CreatedReview>): Action
  medias: readonly PickedMedia[]
  onSent(): void
}
type Upload = (files: { reviewId: number; medias: readonly PickedMedia[] } & Callbacks) => Action

/** Sends a review, then its files. An unchanged review is not sent again if only its files have failed. */
export function useReview(upload: Upload) {
  const dispatch = useDispatch()
  /** The ids of the published reviews, by their content. */
  const published = useRef<Record<string, number>>({})

  return ({ create, medias, onSent }: Review) => {
    const written = JSON.stringify(create({}))
    function sendFiles() {
      const reviewId = published.current[written]
      if (reviewId) dispatch(upload({ reviewId, medias, ...heldUpload(), cb: onSent }))
    }
    if (published.current[written]) return sendFiles()
    dispatch(
      create({
        cb({ data }) {
          if (data?.review.status === 'Published') published.current[written] = data.review.review_id
        },
        onDone: sendFiles,
      }),
    )
  }
}

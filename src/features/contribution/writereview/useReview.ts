import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import type { Callbacks } from '@/state/request'
import type { PickedMedia } from '@/utilities/media'
import { uploadWithProgress } from '@/widgets/media/useUpload'
import type { CreatedReview } from '../records'

interface Review {
  create(callbacks: Callbacks<CreatedReview>): Action
  medias: readonly PickedMedia[]
  onSent(): void
}
type Upload = (files: { reviewId: number; medias: readonly PickedMedia[] } & Callbacks) => Action

/**
 * Sends a review, then its files. If the files fail, the next try sends only them, since the review is
 * published already. If people have changed the review meanwhile, an alert says that the change is not sent.
 */
export function useReview(upload: Upload) {
  const dispatch = useDispatch()
  const published = useRef<{ reviewId: number; written: string }>(undefined)

  return ({ create, medias, onSent }: Review) => {
    const { t } = translator
    const written = JSON.stringify(create({}))
    function sendFiles() {
      const reviewId = published.current?.reviewId
      if (reviewId) dispatch(upload({ reviewId, medias, ...uploadWithProgress(), cb: onSent }))
    }
    if (published.current?.written === written) return sendFiles()
    if (published.current)
      return alert(t('oops'), t('review_is_public'), [{ text: 'OK', onPress: sendFiles }])
    dispatch(
      create({
        cb({ data }) {
          if (data?.review.status === 'Published')
            published.current = { reviewId: data.review.review_id, written }
        },
        onDone: sendFiles,
      }),
    )
  }
}

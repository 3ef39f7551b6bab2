import type { Action } from 'redux'
import { isAccepted } from '@/api/reply'
import type { Callbacks } from '@/state/request'
import type { PickedMedia } from '@/utilities/media'
import { useDraft } from '@/widgets/drafts/useDraft'
import type { CreatedReview, GivenRating } from '../records'

/** Nothing written yet. */
const blank = {
  /** 0 while none is chosen, 1 uncrowded, 3 crowded. */
  level: 0 as 0 | 1 | 3,
  media: [] as PickedMedia[],
  /** Ids of the health measures that the traveller saw. */
  amenities: [] as number[],
  ratings: [] as GivenRating[],
  text: '',
}

interface Road {
  upload(files: { reviewId: number; medias: readonly PickedMedia[] } & Callbacks): Action
  /** The review is there: closes its screens. */
  leave(): void
  thank(): void
  /** The server does not publish it; the error panel tells why. */
  onRefused?(): void
}

/**
 * A review: the server creates it, and then gets its files. Once it is published nothing of it can be changed, and only
 * its files can go again.
 */
export function useReview(about: string, { upload, leave, thank, onRefused }: Road) {
  const { send, change, missing, ...draft } = useDraft(about, blank)
  function close() {
    change()
    leave()
  }

  const sendFiles = (review_id: number, media: readonly PickedMedia[]) =>
    send(
      (callbacks) => upload({ reviewId: review_id, medias: media, ...callbacks }),
      (reply) => {
        if (!isAccepted(reply)) return change({ missing: { review_id, media } })
        close()
        thank()
      },
    )

  return {
    ...draft,
    /** For `MissingFiles`, which takes the place of the form. */
    missing: missing && {
      media: missing.media,
      onChange: (media: PickedMedia[]) => change({ missing: { ...missing, media } }),
      onSend: () => sendFiles(missing.review_id, missing.media),
      onLeave: close,
    },
    create(media: readonly PickedMedia[], ask: (callbacks: Callbacks<CreatedReview>) => Action) {
      send(ask, (reply) => {
        const review = isAccepted(reply) ? reply.data?.review : undefined
        if (review?.status === 'Published') return sendFiles(review.review_id, media)
        if (reply) onRefused?.()
      })
    },
  }
}

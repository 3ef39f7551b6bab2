import type { Refusal } from '@/api/reply'
import { alert } from '@/platform/alert'
import { AppEvent } from '@/widgets/events'
import { registerWriteReview } from './actions'
import { unpublishedRefusal } from './unpublishedRefusal'

/** Shows the server's message, unless the user may not write reviews at all (status 403). */
function sayOops({ status_code, message }: Refusal) {
  if (status_code !== 403) alert('Oops..', message, [{ text: 'OK' }])
  return undefined
}

export const writereviewSlice = registerWriteReview({
  listRating: { refused: sayOops },
  listReviewAmenites: { refused: sayOops },
  createWriteReview: {
    done(reply, _, { fail }) {
      const refusal = unpublishedRefusal(reply)
      if (refusal) fail(refusal, { noRetry: true })
    },
    refused: () => ({ noRetry: true }),
  },
  uploadWriteReviewPhotosPlace: { refused: () => ({ noRetry: true }) },
  uploadWriteReviewPhotos: {
    done: (_, { payload: { place_id } }) => AppEvent.send('PLACE_REVIEWED', { place_id }),
    refused: () => ({ noRetry: true }),
  },
})

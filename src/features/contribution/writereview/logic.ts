import type { Refusal } from '@/api/reply'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import { AppEvent } from '@/widgets/events'
import { detailDestination } from '../destination/actions'
import { heldBack } from '../rating/heldBack'
import { review } from '../review/actions'
import { registerWriteReview } from './actions'

/** Who may not review at all needs no explanation. */
function sayOops({ status_code, message }: Refusal) {
  if (status_code !== 403) alert('Oops..', message, [{ text: 'OK' }])
  return undefined
}

export const writereviewSlice = registerWriteReview({
  listRating: { refused: sayOops },
  listReviewAmenites: { refused: sayOops },
  createWriteReview: {
    done(reply, _, { fail }) {
      const refusal = heldBack(reply)
      if (refusal) fail(refusal)
    },
    refused: () => ({ noRetry: true }),
  },
  uploadWriteReviewPhotosPlace: { refused: () => ({ noRetry: true }) },
  uploadWriteReviewPhotos: {
    done(_, { payload: { place_id } }, { dispatch, getState }) {
      if (String(selectors.placeId(getState())) !== String(place_id)) return
      const data = { place_id }
      dispatch(detailDestination.getDetail({ data }))
      dispatch(detailDestination.getReview({ data }))
      // Its rating has changed, too, and the list of all reviews where that lies below.
      dispatch(detailDestination.getGeneralDetail({ data }))
      if (selectors.summaryListReview(getState())) dispatch(review.getListReview({ place_id }))
      AppEvent.send('PLACE_REVIEWED', { place_id })
    },
    refused: () => ({ noRetry: true }),
  },
})

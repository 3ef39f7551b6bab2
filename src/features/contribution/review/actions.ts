import { feature } from '../../../state/feature'
import { selectors } from '../../../state/selectors'
import type { Status } from '../../../state/slices'
import { types } from '../../../state/types'
import type { ReviewList } from '../records'

/** The page size of review lists. */
export const paginationLimit = 20

const initial = {
  message: '' as unknown,
  statusGetReviewListMerchant: '' as Status,
}

declare module '../../../state/slices' {
  interface Slices {
    review: typeof initial
  }
}

interface OrganizerReviews {
  bussiness_id: number
}
interface NextReviews extends OrganizerReviews {
  /** The list that the screen holds so far. */
  reviewListMerchantCb: { meta: { page: number; nextPage: number } }
}

const { creators, register } = feature({
  key: 'review',
  initial,
  rows: (request, setter) => ({
    clear: setter(types.CLEAR_FILTER, () => initial),
    getReviewListMerchant: request<OrganizerReviews, ReviewList>({
      type: types.GET_REVIEW_LIST_MERCHANT,
      endpoint: 'GetReviewListMerchant',
      status: 'statusGetReviewListMerchant',
      cb: 'both',
      send: ({ bussiness_id }) => ({ page: 1, limit: paginationLimit, bussiness_id }),
    }),
    getReviewListMerchantMore: request<NextReviews, ReviewList>({
      type: types.GET_REVIEW_LIST_MERCHANT_MORE,
      endpoint: 'GetReviewListMerchant',
      cb: 'both',
      timing: { latest: true },
      guard: ({ reviewListMerchantCb }, root) =>
        reviewListMerchantCb.meta.nextPage
          ? !selectors.isLoadingGetReviewListMerchant(root)
          : { type: types.GET_REVIEW_LIST_MERCHANT_NO_MORE },
      send: ({ reviewListMerchantCb, bussiness_id }) => ({
        page: reviewListMerchantCb.meta.page + 1,
        limit: paginationLimit,
        bussiness_id,
      }),
    }),
    getReviewListMerchantNoMore: setter(types.GET_REVIEW_LIST_MERCHANT_NO_MORE),
  }),
})

export const review = creators
export const reviewSlice = register()

import { feature, sendData, type With } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { selectors } from '@/state/selectors'
import type { RootState, Status } from '@/state/slices'
import { types } from '@/state/types'
import { reported } from '../marks'
import type { DestinationReviewList, ReviewList, ReviewRecord, ReviewSummary } from '../records'

/** The page size of review lists. */

/** What the reviews of a destination are sorted and filtered by; an empty one does neither. */
export interface ReviewFilter {
  order?: string | null
  media?: string | null
  rating?: number | null
  isApplied?: boolean
}

interface Place {
  /** Else the destination that is open. */
  place_id?: number | string
}

const initial = {
  message: '' as unknown,
  statusGetListReview: '' as Status,
  statusGetListReviewMore: '' as Status,
  statusGetReviewDetail: '' as Status,
  statusGetReviewListMerchant: '' as Status,
  /** Those of one destination; `offset` is that of the last page. */
  listReview: { meta: { offset: 0, limit: paginationLimit, totalItem: 0 }, data: [] as ReviewRecord[] },
  summaryListReview: undefined as ReviewSummary | undefined,
  listReviewSource: '',
  reviewDetail: {} as Partial<ReviewRecord>,
  /** The filter that the list answers. */
  selectedSortId: '',
  selectedMediaId: '',
  selectedRateId: '' as number | '',
  isAllReviewFilterApplied: false,
}
type ReviewSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    review: ReviewSlice
  }
}

interface OrganizerReviews {
  bussiness_id: number
}
interface NextReviews extends OrganizerReviews {
  /** The list that the screen holds so far. */
  reviewListMerchantCb: { meta: { page: number; nextPage: number } }
}

const heldFilter = (slice: ReviewSlice): ReviewFilter => ({
  order: slice.selectedSortId,
  media: slice.selectedMediaId,
  rating: slice.selectedRateId || null,
})

/** Fields without a value stay at home; only `media` always goes, as a list. */
const question = (root: RootState, { place_id }: Place, offset: number, filter: ReviewFilter) => {
  const { media, ...fields } = filter
  const all = { offset, limit: paginationLimit, place_id: place_id || selectors.placeId(root), ...fields }
  const given = Object.fromEntries(Object.entries(all).filter(([, value]) => value))
  return { ...given, media: media ? [media] : null }
}

const { creators, register } = feature({
  key: 'review',
  initial,
  rows: (request, setter) => ({
    clear: setter(types.CLEAR_FILTER, () => initial),
    getListReview: request<Place & { filter?: ReviewFilter }, DestinationReviewList>({
      type: types.GET_LIST_REVIEW,
      endpoint: 'ReviewList',
      status: 'statusGetListReview',
      // It silences a further page that is on its way.
      busy: 'statusGetListReviewMore',
      timing: { latest: true, cancelTypes: [types.CLEAR_FILTER] },
      send: ({ filter, ...place }, root) => question(root, place, 0, filter ?? heldFilter(root.review)),
      keep({ data }, slice, { filter }) {
        const { order, media, rating } = filter ?? heldFilter(slice)
        return {
          selectedSortId: order || '',
          selectedMediaId: media || '',
          selectedRateId: rating || '',
          isAllReviewFilterApplied: !!filter?.isApplied,
          listReview: {
            meta: { offset: 0, limit: paginationLimit, totalItem: data?.review_total ?? 0 },
            data: data?.review_list ?? [],
          },
          summaryListReview: data?.summary,
          listReviewSource: data?.source ?? '',
        }
      },
    }),
    getListReviewMore: request<Place, DestinationReviewList>({
      type: types.GET_LIST_REVIEW_MORE,
      endpoint: 'ReviewList',
      status: 'statusGetListReviewMore',
      timing: { latest: true, cancelTypes: [types.GET_LIST_REVIEW, types.CLEAR_FILTER] },
      guard: (_, root) => {
        const { totalItem, offset } = root.review.listReview.meta
        const isBusy = selectors.isLoadingGetListReview(root) || selectors.isLoadingGetListReviewMore(root)
        return totalItem >= offset && !isBusy
      },
      send: (place, root) =>
        question(root, place, root.review.listReview.meta.offset + paginationLimit, heldFilter(root.review)),
      keep: ({ data }, { listReview: { meta, data: held } }) => ({
        listReview: {
          meta: { ...meta, offset: meta.offset + paginationLimit, totalItem: data?.review_total ?? 0 },
          data: [...held, ...(data?.review_list ?? [])],
        },
      }),
    }),
    getReviewDetail: request<{ review_id: number }, ReviewRecord>({
      type: types.GET_REVIEW_DETAIL,
      endpoint: 'GetReviewDetail',
      status: 'statusGetReviewDetail',
      send: ({ review_id }) => ({ review_id }),
      keep: ({ data }) => ({ reviewDetail: data ?? {} }),
    }),
    /** The same of an experience, which keeps the answer. */
    getDetailReviewExperience: request<With<{ review_id: number }>, ReviewRecord>({
      type: types.GET_DETAIL_REVIEW_EXPERIENCE,
      endpoint: 'DetailReviewExperience',
      status: 'statusGetReviewDetail',
      timing: { debounce: 100 },
      send: sendData,
    }),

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
  handlers: {
    [types.ENABLE_REPORT_TOGGLE]: (slice, { payload }) => ({
      ...slice,
      listReview: {
        ...slice.listReview,
        data: slice.listReview.data.map((each) => reported(each, payload)),
      },
      reviewDetail: reported(slice.reviewDetail as ReviewRecord, payload),
    }),
  },
})

export const review = creators
export const reviewSlice = register()

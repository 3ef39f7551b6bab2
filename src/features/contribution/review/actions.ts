import { feature, sendData, type With } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { types } from '@/state/types'
import type { DestinationReviewList, ReviewList, ReviewRecord } from '../records'
import { firstRowOf } from './rows'

/** How the reviews of a destination are sorted and filtered; an empty field does neither. */
export interface ReviewFilter {
  order?: string | null
  media?: string | null
  rating?: number | null
}

export interface PlaceReviews {
  place_id: number | string
  filter?: ReviewFilter
  /** The filter has just been chosen. */
  isApplied?: boolean
  page?: number
}

const initial = { message: '' as unknown }

declare module '@/state/slices' {
  interface Slices {
    review: typeof initial
  }
}

interface OrganizerReviews {
  bussiness_id: number
  page?: number
}

const organizerQuestion = ({ bussiness_id, page = 1 }: OrganizerReviews) => ({
  page,
  limit: paginationLimit,
  bussiness_id,
})

/** Leaves out fields without a value, except `media`: that is always sent, as a list or null. */
const question = ({ place_id, filter = {}, isApplied, page }: PlaceReviews) => {
  const { media, ...fields } = filter
  const all = { offset: firstRowOf(page), limit: paginationLimit, place_id, ...fields, isApplied }
  const given = Object.fromEntries(Object.entries(all).filter(([, value]) => value))
  return { ...given, media: media ? [media] : null }
}

const { creators, register } = feature({
  key: 'review',
  initial,
  rows: (request, setter) => ({
    clear: setter(types.CLEAR_FILTER),
    getListReview: request<PlaceReviews, DestinationReviewList>({
      type: types.GET_LIST_REVIEW,
      endpoint: 'ReviewList',
      status: 'statusGetListReview',
      send: question,
    }),
    getListReviewMore: request<PlaceReviews, DestinationReviewList>({
      type: types.GET_LIST_REVIEW_MORE,
      endpoint: 'ReviewList',
      status: 'statusGetListReviewMore',
      send: ({ isApplied: _, ...next }) => question(next),
    }),
    getReviewDetail: request<{ review_id: number }, ReviewRecord>({
      type: types.GET_REVIEW_DETAIL,
      endpoint: 'GetReviewDetail',
      status: 'statusGetReviewDetail',
      send: ({ review_id }) => ({ review_id }),
    }),
    /** Loads the review of an experience, `getReviewDetail` that of a destination. */
    getDetailReviewExperience: request<With<{ review_id: number }>, ReviewRecord>({
      type: types.GET_DETAIL_REVIEW_EXPERIENCE,
      endpoint: 'DetailReviewExperience',
      send: sendData,
    }),

    getReviewListMerchant: request<OrganizerReviews, ReviewList>({
      type: types.GET_REVIEW_LIST_MERCHANT,
      endpoint: 'GetReviewListMerchant',
      status: 'statusGetReviewListMerchant',
      send: organizerQuestion,
    }),
    getReviewListMerchantMore: request<OrganizerReviews, ReviewList>({
      type: types.GET_REVIEW_LIST_MERCHANT_MORE,
      endpoint: 'GetReviewListMerchant',
      send: organizerQuestion,
    }),
    getReviewListMerchantNoMore: setter(types.GET_REVIEW_LIST_MERCHANT_NO_MORE),
  }),
})

export const review = creators
export const reviewSlice = register()

import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { liked, reported } from '../marks'
import type { LiveMomentList } from '../records'
import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
  DestinationReviews,
} from './records'

/** What the server said of the place that is looked at. */
const nothingYet = {
  generalInfo: undefined as DestinationGeneral | undefined,
  detail: undefined as DestinationDetails | undefined,
  highlight: undefined as DestinationHighlight | undefined,
  review: undefined as DestinationReviews | undefined,
  listLiveMoment: undefined as LiveMomentList | undefined,
  /** For the chosen weekday and hours. */
  crowdLevel: 'Lengang',
}

export const initial = {
  message: '' as unknown,
  /** Of the crowd level. */
  status: '' as Status,
  statusGeneral: '' as Status,
  statusDetail: '' as Status,
  statusHighlight: '' as Status,
  statusReview: '' as Status,
  statusListLiveMoment: '' as Status,
  /** 0 when no place is looked at. */
  placeId: 0 as PlaceId,
  ...nothingYet,
}

type DetailSlice = typeof initial
export type PlaceId = number | string

/** Ids in links and messages are texts. */
const isSame = (a: PlaceId, b: PlaceId) => String(a) === String(b)

/** Another place starts empty, so that nothing is shown for the wrong one. */
export const lookAt = ({ placeId }: DetailSlice, place_id: PlaceId): Partial<DetailSlice> =>
  isSame(placeId, place_id) ? {} : { placeId: place_id, ...nothingYet }

/** Keeps an answer only while its place is still looked at. */
export const ifStillThere = (
  { placeId }: DetailSlice,
  { place_id }: { place_id: PlaceId },
  answer: Partial<DetailSlice>,
) => (isSame(placeId, place_id) ? answer : {})

declare module '@/state/slices' {
  interface Slices {
    detailDestinantion: DetailSlice
  }
}

export const handlers: Handlers<DetailSlice> = {
  [types.ENABLE_REPORT_TOGGLE]: (slice, { payload }) => ({
    ...slice,
    review: slice.review && {
      ...slice.review,
      review_list: slice.review.review_list.map((each) => reported(each, payload)),
    },
  }),
  [types.LIKE_TIPS_TOGGLE]: (slice, { payload }) => ({
    ...slice,
    highlight: slice.highlight && {
      ...slice.highlight,
      insider_tips: slice.highlight.insider_tips.map((each) => liked(each, payload)),
    },
  }),
}

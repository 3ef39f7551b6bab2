import { feature, sendData, type With } from '@/state/feature'
import { types } from '@/state/types'
import type { LiveMomentList } from '../records'
import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
  DestinationReviews,
  PlaceId,
} from './records'

interface Place {
  place_id: PlaceId
}

/** How many tips or reviews the tabs of a place show. With this many there may be more. */
export const previewCount = 3

const initial = { message: '' as unknown }

declare module '@/state/slices' {
  interface Slices {
    detailDestinantion: typeof initial
  }
}

const { creators, register } = feature({
  key: 'detailDestinantion',
  initial,
  rows: (request) => ({
    getGeneralDetail: request<With<Place>, DestinationGeneral>({
      type: types.GET_GENERAL_DETAIL,
      endpoint: 'GeneralDestination',
      status: 'statusGeneral',
      send: sendData,
    }),
    getDetail: request<With<Place>, DestinationDetails>({
      type: types.GET_DETAIL,
      endpoint: 'DetailDestination',
      status: 'statusDetail',
      send: ({ data }) => ({ ...data, current_datetime: Math.floor(Date.now() / 1000) }),
    }),
    getHighlight: request<With<Place>, DestinationHighlight>({
      type: types.GET_HIGHLIGHT,
      endpoint: 'HighlightDestination',
      status: 'statusHighlight',
      send: ({ data }) => ({ ...data, insider_tips_limit: previewCount }),
    }),
    getReview: request<With<Place>, DestinationReviews>({
      type: types.GET_REVIEW,
      endpoint: 'ReviewDestination',
      status: 'statusReview',
      send: ({ data }) => ({ ...data, review_limit: previewCount }),
    }),
    getListLiveMoment: request<With<Place>, LiveMomentList>({
      type: types.GET_LIST_LIVE_MOMENT,
      endpoint: 'GetListLiveMoment',
      send: ({ data }) => ({ ...data, limit: 20, page: 1 }),
    }),

    // `day` is 1 for Monday to 7 for Sunday, the hours are "HH:mm".
    getCrowdLevel: request<
      With<Place & { day: number; hours_start: string; hours_end: string }>,
      { crowd_level: string }
    >({
      type: types.GET_CROWD_LEVEL,
      endpoint: 'DetailCrowdDestination',
      timing: { debounce: 100, latest: true },
      send: sendData,
    }),
  }),
})

export const detailDestination = creators
export const registerDetail = register

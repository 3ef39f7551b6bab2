import { feature, sendData, type With } from '@/state/feature'
import { types } from '@/state/types'
import type { LiveMomentList } from '../records'
import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
  DestinationReviews,
} from './records'
import { handlers, ifStillThere, initial, lookAt, type PlaceId } from './slice'

interface Place {
  place_id: PlaceId
}

const timing = { debounce: 100, latest: true }
/** As many as the tabs of a place show. */
const few = 3

const { creators, register } = feature({
  key: 'detailDestinantion',
  initial,
  handlers,
  rows: (request, setter) => ({
    setPlaceId: setter<Place>(types.SET_PLACE_ID, (slice, { place_id }) => lookAt(slice, place_id)),
    clearPlaceId: setter(types.CLEAR_PLACE_ID, (slice) => lookAt(slice, 0)),

    getGeneralDetail: request<With<Place>, DestinationGeneral>({
      type: types.GET_GENERAL_DETAIL,
      endpoint: 'GeneralDestination',
      status: 'statusGeneral',
      send: sendData,
      keep: (reply, slice, { data }) => ifStillThere(slice, data, { generalInfo: reply.data }),
    }),
    getDetail: request<With<Place>, DestinationDetails>({
      type: types.GET_DETAIL,
      endpoint: 'DetailDestination',
      status: 'statusDetail',
      send: ({ data }) => ({ ...data, current_datetime: Math.floor(Date.now() / 1000) }),
      keep: (reply, slice, { data }) => ifStillThere(slice, data, { detail: reply.data }),
    }),
    getHighlight: request<With<Place>, DestinationHighlight>({
      type: types.GET_HIGHLIGHT,
      endpoint: 'HighlightDestination',
      status: 'statusHighlight',
      send: ({ data }) => ({ ...data, insider_tips_limit: few }),
      keep: (reply, slice, { data }) => ifStillThere(slice, data, { highlight: reply.data }),
    }),
    getReview: request<With<Place>, DestinationReviews>({
      type: types.GET_REVIEW,
      endpoint: 'ReviewDestination',
      status: 'statusReview',
      send: ({ data }) => ({ ...data, review_limit: few }),
      keep: (reply, slice, { data }) => ifStillThere(slice, data, { review: reply.data }),
    }),
    getListLiveMoment: request<With<Place>, LiveMomentList>({
      type: types.GET_LIST_LIVE_MOMENT,
      endpoint: 'GetListLiveMoment',
      status: 'statusListLiveMoment',
      timing,
      send: ({ data }) => ({ ...data, limit: 20, page: 1 }),
      keep: (reply, slice, { data }) => ifStillThere(slice, data, { listLiveMoment: reply.data }),
    }),

    // `day` is 1 for Monday to 7 for Sunday, the hours are "HH:mm".
    getCrowdLevel: request<
      With<Place & { day: number; hours_start: string; hours_end: string }>,
      { crowd_level: string }
    >({
      type: types.GET_CROWD_LEVEL,
      endpoint: 'DetailCrowdDestination',
      status: 'status',
      timing,
      send: sendData,
      keep: (reply, slice, { data }) =>
        reply.data ? ifStillThere(slice, data, { crowdLevel: reply.data.crowd_level }) : {},
    }),
  }),
})

export const detailDestination = creators
export const registerDetail = register

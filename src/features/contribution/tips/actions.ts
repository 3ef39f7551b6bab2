import { feature } from '@/state/feature'
import { paginationLimit as limit } from '@/state/heldList'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { appendMedia, compress, type PickedMedia } from '@/utilities/media'
import { AppEvent } from '@/widgets/events'
import type { PlaceId } from '../destination/records'
import type { InsiderTipList, InsiderTipRecord } from '../records'
import { firstRowOf } from '../review/rows'

const initial = { message: '' as unknown }

declare module '@/state/slices' {
  interface Slices {
    tips: typeof initial
  }
}

interface Tip {
  review_id: number
}

interface NewTip {
  place_id: PlaceId
  title: string
  text: string
  medias: PickedMedia[]
}

export interface PlaceTips {
  place_id: PlaceId
  page?: number
}
const question = ({ place_id, page }: PlaceTips) => ({ offset: firstRowOf(page), limit, place_id })

const { creators, register } = feature({
  key: 'tips',
  initial,
  rows: (request) => ({
    getListTips: request<PlaceTips, InsiderTipList>({
      type: types.GET_LIST_TIPS,
      endpoint: 'TipsList',
      status: 'statusGetListTips',
      send: question,
    }),
    getListTipsMore: request<PlaceTips, InsiderTipList>({
      type: types.GET_LIST_TIPS_MORE,
      endpoint: 'TipsList',
      status: 'statusGetListTipsMore',
      send: question,
    }),
    getTipsDetail: request<Tip, InsiderTipRecord>({
      type: types.GET_TIPS_DETAIL,
      endpoint: 'GetTipsDetail',
      status: 'statusGetTipsDetail',
      send: ({ review_id }) => ({ review_id }),
    }),
    doLikeTips: request<Tip>({
      type: types.LIKE_TIPS,
      endpoint: 'LikeTips',
      status: 'statusLikeTips',
      timing: { debounce: 500 },
      send: ({ review_id }) => ({ review_id }),
    }),
    createTips: request<NewTip>({
      type: types.CREATE_TIPS,
      endpoint: 'CreateTips',
      status: 'statusCreateTips',
      coversApp: true,
      addsOne: true,
      async send({ place_id, title, text, medias, ...transfer }) {
        const form = formOf({ place_id, title, text })
        await appendMedia(form, 'file', await compress(medias, transfer))
        return form
      },
    }),
  }),
})

export const tips = creators
export const tipsSlice = register({
  doLikeTips: {
    done: (_, { payload: { review_id } }) => AppEvent.send('TIP_LIKED', { review_id }),
  },
  createTips: {
    done: (_, { payload: { place_id } }) => AppEvent.send('PLACE_REVIEWED', { place_id }),
    refused: () => ({ noRetry: true }),
  },
})

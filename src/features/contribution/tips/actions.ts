import { feature } from '@/state/feature'
import { paginationLimit as limit } from '@/state/heldList'
import { selectors } from '@/state/selectors'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { appendMedia, compress, type PickedMedia } from '@/utilities/media'
import { AppEvent } from '@/widgets/events'
import { liked, reported } from '../marks'
import type { InsiderTipList, InsiderTipRecord } from '../records'

type PlaceId = number | string

const initial = {
  message: '' as unknown,
  listTips: {
    /** `offset` is where the last part began that was asked for; `placeId` tells whose tips they are. */
    meta: { offset: 0, limit, totalItem: 0, placeId: 0 as PlaceId },
    data: [] as InsiderTipRecord[],
  },
  /** The tip that was opened last. */
  tipsDetail: undefined as InsiderTipRecord | undefined,
  statusGetListTips: false as Status,
  statusGetListTipsMore: false as Status,
  statusGetTipsDetail: '' as Status,
  statusLikeTips: false as Status,
  statusCreateTips: false as Status,
}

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

const { creators, register } = feature({
  key: 'tips',
  initial,
  rows: (request, setter) => ({
    getListTips: request<{ placeId: PlaceId }, InsiderTipList>({
      type: types.GET_LIST_TIPS,
      endpoint: 'TipsList',
      status: 'statusGetListTips',
      // It silences a next page that is on its way.
      resets: { statusGetListTipsMore: '' },
      timing: { latest: true },
      send: ({ placeId }) => ({ offset: 0, limit, place_id: placeId }),
      keep: ({ data }, _, { placeId }) => ({
        listTips: {
          meta: { offset: 0, limit, totalItem: data?.tips_total ?? 0, placeId },
          data: data?.suggestion ?? [],
        },
      }),
    }),
    getListTipsMore: request<never, InsiderTipList>({
      type: types.GET_LIST_TIPS_MORE,
      endpoint: 'TipsList',
      status: 'statusGetListTipsMore',
      timing: { latest: true, cancelTypes: [types.GET_LIST_TIPS] },
      guard: (_, root) =>
        root.tips.listTips.meta.totalItem >= root.tips.listTips.meta.offset &&
        !selectors.isLoadingGetListTips(root) &&
        !selectors.isLoadingGetListTipsMore(root),
      send(_, { tips: { listTips } }) {
        const { offset, placeId } = listTips.meta
        return { offset: offset + limit, limit, place_id: placeId }
      },
      keep: ({ data }, { listTips: { meta, data: held } }) => ({
        listTips: {
          meta: { ...meta, offset: meta.offset + limit, totalItem: data?.tips_total ?? 0 },
          data: [...held, ...(data?.suggestion ?? [])],
        },
      }),
    }),
    getTipsDetail: request<Tip, InsiderTipRecord>({
      type: types.GET_TIPS_DETAIL,
      endpoint: 'GetTipsDetail',
      status: 'statusGetTipsDetail',
      timing: { latest: true },
      send: ({ review_id }) => ({ review_id }),
      keep: ({ data }) => ({ tipsDetail: data }),
    }),
    doLikeTips: request<Tip>({
      type: types.LIKE_TIPS,
      endpoint: 'LikeTips',
      status: 'statusLikeTips',
      timing: { debounce: 500 },
      send: ({ review_id }) => ({ review_id }),
    }),
    /** Lists and details that hold the tip follow. */
    likeTipsToggle: setter<Tip>(types.LIKE_TIPS_TOGGLE),
    createTips: request<NewTip>({
      type: types.CREATE_TIPS,
      endpoint: 'CreateTips',
      status: 'statusCreateTips',
      async send({ place_id, title, text, medias, ...transfer }) {
        const form = formOf({ place_id, title, text })
        await appendMedia(form, 'file', await compress(medias, transfer))
        return form
      },
    }),
  }),
  handlers: {
    [types.CLEAR_FILTER]: () => initial,
    [types.ENABLE_REPORT_TOGGLE]: (slice, { payload }) => marked(slice, (tip) => reported(tip, payload)),
    [types.LIKE_TIPS_TOGGLE]: (slice, { payload }) => marked(slice, (tip) => liked(tip, payload)),
  },
})

const marked = (
  { listTips, tipsDetail, ...slice }: typeof initial,
  mark: (tip: InsiderTipRecord) => InsiderTipRecord,
) => ({
  ...slice,
  listTips: { ...listTips, data: listTips.data.map(mark) },
  tipsDetail: tipsDetail && mark(tipsDetail),
})

export const tips = creators
export const tipsSlice = register({
  doLikeTips: {
    done(_, { payload: { review_id } }, { dispatch }) {
      dispatch(tips.likeTipsToggle({ review_id }))
      AppEvent.send('TIP_LIKED', { review_id })
    },
  },
  createTips: { refused: () => ({ noRetry: true }) },
})

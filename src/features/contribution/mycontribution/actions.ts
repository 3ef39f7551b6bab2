import { feature } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { everything } from '@/state/persistence'
import { selectors } from '@/state/selectors'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { ContributionKind, ContributionList, ContributionRecord } from '../records'

/** `offsite` and `limit` are the positions at which the last loaded page begins and ends. */
const noList = {
  meta: { offsite: 0, limit: paginationLimit, totalItem: 0 },
  data: [] as ContributionRecord[],
}

const initial = {
  message: '' as unknown,
  statusContribution: '' as Status,
  statusContributionMore: '' as Status,
  review: noList,
  review_experience: noList,
  tips: noList,
  totalAll: 0,
  totalReview: 0,
  totalReviewExperience: 0,
  totalTips: 0,
}

declare module '@/state/slices' {
  interface Slices {
    myContribution: typeof initial
  }
}

interface Kind {
  from: ContributionKind
}

const totalsOf = (data: Partial<ContributionList> = {}) => ({
  totalAll: data.total_all ?? 0,
  totalReview: data.total_review ?? 0,
  totalReviewExperience: data.total_review_experience ?? 0,
  totalTips: data.total_tips ?? 0,
})

const { creators, register } = feature({
  key: 'myContribution',
  initial,
  stored: everything,
  rows: (request, setter) => ({
    clear: setter(types.MYCONTRIBUTION_CLEAR, () => initial),
    profileContribution: request<Kind, ContributionList>({
      type: types.GET_MYCONTRIBUTION,
      endpoint: 'ProfileContribution',
      status: 'statusContribution',
      // This request cancels a next page that is still loading: its status would remain "loading".
      resets: { statusContributionMore: '' },
      send: () => ({ offsite: 0, limit: paginationLimit }),
      keep: ({ data }, _, { from }) => ({
        [from]: {
          meta: { ...noList.meta, totalItem: data?.[`total_${from}`] ?? 0 },
          data: data?.[from] ?? [],
        },
        ...totalsOf(data),
      }),
    }),
    profileContributionMore: request<Kind, ContributionList>({
      type: types.GET_MYCONTRIBUTION_MORE,
      endpoint: 'ProfileContribution',
      status: 'statusContributionMore',
      timing: { latest: true, cancelTypes: [types.GET_MYCONTRIBUTION] },
      guard: ({ from }, root) =>
        root.myContribution[from].meta.totalItem >= root.myContribution[from].meta.limit &&
        !selectors.isLoadingContribution(root) &&
        !selectors.isLoadingContributionMore(root),
      send({ from }, { myContribution }) {
        const { limit } = myContribution[from].meta
        return { offsite: limit, limit: limit + paginationLimit }
      },
      keep({ data }, slice, { from }) {
        const { meta, data: held } = slice[from]
        return {
          [from]: {
            meta: {
              offsite: meta.limit,
              limit: meta.limit + paginationLimit,
              totalItem: data?.[`total_${from}`] ?? 0,
            },
            data: [...held, ...(data?.[from] ?? [])],
          },
          ...totalsOf(data),
        }
      },
    }),
  }),
})

export const myContribution = creators
export const myContributionSlice = register()

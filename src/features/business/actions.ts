import { feature } from '../../state/feature'
import type { Status } from '../../state/slices'
import { types } from '../../state/types'
import type { MerchantSummary } from './records'

const initial = {
  message: '' as unknown,
  statusMerchantSummary: '' as Status,
  merchantSummary: {} as Partial<MerchantSummary>,
}

const { creators, reducer, units } = feature(initial, (request) => ({
  getMerchantSummary: request<{ bussiness_id: number }, MerchantSummary>({
    type: types.MERCHANT_SUMMARY,
    endpoint: 'MerchantSummary',
    status: 'statusMerchantSummary',
    cb: 'both',
    send: ({ bussiness_id }) => ({ bussiness_id }),
    keep: ({ data }) => ({ merchantSummary: data ?? {} }),
  }),
}))

export const dashboardBusiness = creators
export const dashboardBusinessReducer = reducer
export const dashboardBusinessUnits = units()

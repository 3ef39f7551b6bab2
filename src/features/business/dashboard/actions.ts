import { feature } from '../../../state/feature'
import { allBut } from '../../../state/persistence'
import type { Status } from '../../../state/slices'
import { types } from '../../../state/types'
import type { MerchantSummary } from '../records'

const initial = {
  message: '' as unknown,
  statusMerchantSummary: '' as Status,
  merchantSummary: {} as Partial<MerchantSummary>,
}

const { creators, register } = feature({
  key: 'dashboardBusiness',
  initial,
  stored: allBut('businessBalance', 'bookingStatus', 'experienceList', 'agendaList', 'broadcastList'),
  rows: (request) => ({
    getMerchantSummary: request<{ bussiness_id: number }, MerchantSummary>({
      type: types.MERCHANT_SUMMARY,
      endpoint: 'MerchantSummary',
      status: 'statusMerchantSummary',
      cb: 'both',
      send: ({ bussiness_id }) => ({ bussiness_id }),
      keep: ({ data }) => ({ merchantSummary: data ?? {} }),
    }),
  }),
})

export const dashboardBusiness = creators
export const dashboardBusinessSlice = register()

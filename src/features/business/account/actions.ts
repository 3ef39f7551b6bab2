import { feature } from '../../../state/feature'
import { only } from '../../../state/persistence'
import type { Status } from '../../../state/slices'
import { types } from '../../../state/types'
import type { MerchantBusiness } from '../records'

const initial = {
  message: '' as unknown,
  statusGetMerchantBusiness: '' as Status,
  dataMerchantBusiness: {} as Partial<MerchantBusiness>,
}

const { creators, register } = feature({
  key: 'business_account',
  initial,
  stored: only('merchantStatus'),
  rows: (request) => ({
    getMerchantBusiness: request<never, MerchantBusiness>({
      type: types.GET_MERCHANT_BUSINESS,
      endpoint: 'GetMerchantBusiness',
      status: 'statusGetMerchantBusiness',
      cb: 'both',
      timing: { latest: true },
      keep: ({ data }) => ({ dataMerchantBusiness: data ?? {} }),
    }),
  }),
})

export const businessAccount = creators
export const businessAccountSlice = register()

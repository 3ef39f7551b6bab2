import type { Store } from 'redux'
import { authentication } from '@/features/authentication/actions'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { businessAccount } from './actions'

/** The homes keep fresh what businesses decide by. */
export function refreshBusiness({ dispatch, getState }: Pick<Store<RootState>, 'dispatch' | 'getState'>) {
  const state = getState()
  if (!selectors.isLogin(state) || !selectors.isBusinessAccount(state)) return
  dispatch(businessAccount.getMerchantBusiness())
  dispatch(authentication.checkGoogleConnection())
}

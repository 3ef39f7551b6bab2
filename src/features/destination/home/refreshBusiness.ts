import type { Store } from 'redux'
import { authentication } from '@/features/authentication/actions'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'

/** The homes keep fresh what businesses decide by. */
export function refreshBusiness({ dispatch, getState }: Pick<Store<RootState>, 'dispatch' | 'getState'>) {
  const state = getState()
  if (!selectors.isLogin(state) || !selectors.isBusinessAccount(state)) return
  // The feature above that holds the business hears this by its type.
  dispatch({ type: types.GET_MERCHANT_BUSINESS })
  dispatch(authentication.checkGoogleConnection())
}

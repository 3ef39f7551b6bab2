import { useEffect, useRef } from 'react'
import { useSelector, useStore } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'

/** The homes keep fresh what businesses decide by: from the moment that the profile tells of one, and with each refresh. */
export function useBusinessRefresh() {
  const { dispatch, getState } = useStore<RootState>()
  const isBusiness = useSelector(selectors.isBusinessAccount)
  const known = useRef(isBusiness)

  function refresh() {
    const state = getState()
    if (!selectors.isLogin(state) || !selectors.isBusinessAccount(state)) return
    // The feature above that holds the business hears this by its type.
    dispatch({ type: types.GET_MERCHANT_BUSINESS })
    dispatch(authentication.checkGoogleConnection())
  }
  useEffect(() => {
    if (known.current === isBusiness) return
    known.current = isBusiness
    refresh()
  }, [isBusiness])
  return refresh
}

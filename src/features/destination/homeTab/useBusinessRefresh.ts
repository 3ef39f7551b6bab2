import { useEffect, useRef } from 'react'
import { useSelector, useStore } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'

/** Loads the user's business once the profile says that there is one. Returns a function to load it again. */
export function useBusinessRefresh() {
  const { dispatch, getState } = useStore<RootState>()
  const isBusiness = useSelector(selectors.isBusinessAccount)
  const known = useRef(isBusiness)

  function refresh() {
    const state = getState()
    if (!selectors.isLogin(state) || !selectors.isBusinessAccount(state)) return
    // Handled by the business feature, which imports this one: its own creator can't be imported here.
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

import { useStore } from 'react-redux'
import { selectors } from './selectors'
import type { RootState } from './slices'
import { types } from './types'

/** Lets members go on; guests are asked to sign in. */
export function useMember() {
  const { getState, dispatch } = useStore<RootState>()
  return (goOn: () => void) => {
    if (selectors.isLogin(getState())) goOn()
    else dispatch({ type: types.AUTH_SET, payload: { modalVisible: true } })
  }
}

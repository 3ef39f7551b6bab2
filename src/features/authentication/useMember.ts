import { useStore } from 'react-redux'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { authentication } from './actions'

/** Lets members go on; guests are asked to sign in. */
export function useMember() {
  const { getState, dispatch } = useStore<RootState>()
  return (goOn: () => void) => {
    if (selectors.isLogin(getState())) goOn()
    else dispatch(authentication.set({ modalVisible: true }))
  }
}

import { useStore } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'
import { Loading } from '../overlays/Loading'

/**
 * Lets members go on if they have a phone number, and asks the others to complete their data. If the profile
 * is not loaded yet, it is requested first.
 */
export function usePhoneOwner(from: 'booking' | 'withdraw') {
  const { dispatch, getState } = useStore<RootState>()

  function decide(goOn: (phone: string) => void) {
    const phone = selectors.profilePhone(getState())
    if (phone) return goOn(phone)
    const { t, tCA } = translator
    alert(tCA('oops'), t('your_data_is_not_complete'), [
      { text: tCA('cancel'), style: 'cancel' },
      { text: tCA('complete_data'), onPress: () => service.navigate(name.PERSONAL_INFO, { from }) },
    ])
  }

  return (goOn: (phone: string) => void) => {
    if (selectors.isProfileKnown(getState())) return decide(goOn)
    const askingScreen = service.getCurrentKey()
    const payload = {
      onStart: Loading.show,
      onDone: Loading.hide,
      cb: (reply: Reply) =>
        void (isAccepted(reply) && service.getCurrentKey() === askingScreen && decide(goOn)),
    }
    dispatch({ type: types.GET_PROFILE, payload } as Action)
  }
}

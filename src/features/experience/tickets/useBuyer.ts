import { useStore } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useMember } from '@/state/useMember'

/** Lets those go on who can buy: members with a phone number. The others are told what is missing. */
export function useBuyer() {
  const { getState } = useStore<RootState>()
  const asMember = useMember()
  return (goOn: () => void) =>
    asMember(() => {
      if (selectors.profilePhone(getState())) return goOn()
      const { t, tCA } = translator
      alert(tCA('oops'), t('your_data_is_not_complete'), [
        { text: tCA('cancel'), style: 'cancel' },
        {
          text: tCA('complete_data'),
          onPress: () => service.navigate(name.PERSONAL_INFO, { from: 'booking' }),
        },
      ])
    })
}

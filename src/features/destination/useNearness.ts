import { useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'

/** Whether anything can be called near; who chooses that while the app doesn't know where they are is told so. */
export function useNearness() {
  const position = useSelector(selectors.userLocation)
  const { t } = translator
  return () => {
    if (position?.latitude) return true
    alert(t('active_location_label'), t('active_location_desc'))
    return false
  }
}

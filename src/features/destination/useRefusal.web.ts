import { translator } from '@/i18n'
import { alert } from '@/platform/alert'

/** No page can open a browser's settings: it says where they are. */
export const useRefusal = () => (answer: 'denied' | 'never_ask_again') => {
  const { t } = translator
  if (answer === 'never_ask_again') alert(t('active_location_label'), t('location_blocked_in_browser'))
}

import { translator } from '@/i18n'
import { alert } from '@/platform/alert'

/** No page can open a browser's settings: it says where they are. */
export const allowLocation = () =>
  alert(translator.t('active_location_label'), translator.t('location_blocked_in_browser'))

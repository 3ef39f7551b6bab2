import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { system } from '@/platform/system'

/** Says why the app wants to know where people are, and leads to where they allow it. */
export function allowLocation() {
  const { t, tCA } = translator
  alert(t('active_location_label'), t('active_location_desc'), [
    { text: tCA('cancel2'), style: 'cancel' },
    { text: tCA('active_location'), onPress: () => void system.openSettings().catch(() => undefined) },
  ])
}

import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { system } from '@/platform/system'

/** The system asks only once: after a refusal, location can only be allowed in the settings. */
export const useRefusal = () => (_answer: string) => {
  const { t, tCA } = translator
  alert(tCA('ask_permission_title'), t('ask_permission_desc'), [
    { text: tCA('continue'), onPress: () => void system.openSettings().catch(() => undefined) },
  ])
}

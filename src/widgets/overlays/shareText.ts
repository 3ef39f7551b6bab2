import { AppConfig } from '@/api/AppConfig'
import { system } from '@/platform/system'
import { copyText } from './copyText'

/**
 * Opens the system's share sheet, which the user may also just close. Where there is none, as in most desktop
 * browsers, the text is copied.
 */
export function shareText(text: string | undefined) {
  if (!text) return
  system.share(text, AppConfig.DISPLAY_NAME).then(
    (hasSheet) => hasSheet || copyText(text),
    () => {},
  )
}

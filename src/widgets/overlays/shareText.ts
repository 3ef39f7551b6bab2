import { AppConfig } from '@/api/AppConfig'
import { system } from '@/platform/system'
import { copyText } from './copyText'

/** Opens the share sheet; what becomes of it is the user's own business. Without one, as on most desktops, it is copied. */
export function shareText(text: string | undefined) {
  if (!text) return
  system.share(text, AppConfig.DISPLAY_NAME).then(
    (hasSheet) => hasSheet || copyText(text),
    () => {},
  )
}

import { AppConfig } from '@/api/AppConfig'
import { system } from '@/platform/system'

/** Opens the share sheet; what becomes of it is the user's own business. */
export function shareText(text: string | undefined) {
  if (text) system.share(text, AppConfig.DISPLAY_NAME).catch(() => undefined)
}

import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { media } from '@/platform/media'
import { system } from '@/platform/system'
import type { MediaFile, MediaOptions, Picked } from '@/platform/types'

function offerSettings() {
  const { t } = translator
  alert(t('media_forbidden'), t('media_forbidden_desc'), [
    { text: t('cancel'), style: 'cancel' },
    { text: t('setting'), onPress: () => void system.openSettings().catch(() => undefined) },
  ])
}

/** What people took or chose: nothing if they thought better of it, and nothing that can't be opened. */
const picking =
  <Wanted>(open: (wanted: Wanted) => Promise<Picked[]>) =>
  async (wanted: Wanted) => {
    const picked: Picked[] = await open(wanted).catch(() => [])
    if (picked.includes('forbidden')) offerSettings()
    return picked.filter((file): file is MediaFile => typeof file !== 'string')
  }

export const fromCamera = picking((options: MediaOptions) => media.openCamera(options))
export const fromGallery = picking((options: MediaOptions) => media.openPicker(options))
export const fromDocuments = picking((mime: string) => media.openDocument(mime))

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

/**
 * Returns a function that opens the camera or a picker, and returns the files that the user has picked: none
 * if the user cancels, or if the phone can't deliver a photo or film, which the user is told. Browsers leave out
 * files that they can't open.
 */
const picking =
  <Wanted>(open: (wanted: Wanted) => Promise<Picked[]>) =>
  async (wanted: Wanted) => {
    const picked: Picked[] = await open(wanted).catch(() => [])
    if (picked.includes('forbidden')) offerSettings()
    if (picked.includes('unreadable')) alert(translator.t('oops_error_try_again'))
    return picked.filter((file): file is MediaFile => typeof file !== 'string')
  }

export const fromCamera = picking((options: MediaOptions) => media.openCamera(options))
export const fromGallery = picking((options: MediaOptions) => media.openPicker(options))
export const fromDocuments = picking((mime: string) => media.openDocument(mime))

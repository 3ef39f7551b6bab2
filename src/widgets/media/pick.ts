import { translator } from '@/i18n'
import { media } from '@/platform/media'
import type { MediaOptions, Picked } from '@/platform/types'
import { Toast } from '../overlays/Toast'

/** Tells why files that were chosen are not there; nothing if they are. */
export function tellRefused(why: string) {
  if (why) Toast.show({ type: 'default', props: { type: 'error', text: why } })
}

/** What people took or chose: nothing if they thought better of it, and nothing that can't be opened, which they are told. */
const picking =
  <Wanted>(open: (wanted: Wanted) => Promise<Picked[]>) =>
  async (wanted: Wanted, tell = tellRefused) => {
    const picked: Picked[] = await open(wanted).catch(() => [])
    const files = picked.filter((file) => file !== 'unreadable')
    if (files.length < picked.length) tell(translator.t('unreadable_files'))
    return files
  }

export const fromCamera = picking((options: MediaOptions) => media.openCamera(options))
export const fromGallery = picking((options: MediaOptions) => media.openPicker(options))
export const fromDocuments = picking((mime: string) => media.openDocument(mime))

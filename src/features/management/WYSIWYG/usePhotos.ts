import { type RefObject, useRef } from 'react'
import { media } from '@/platform/media'
import type { MediaFile } from '@/platform/types'
import { imagePickerOpt } from '@/widgets/inputs/imagePickerOpt'
import { fromCamera, fromGallery } from '@/widgets/media/pick'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import type { EditorState } from '../experience/editor'
import { type ExperiencePhoto, isNewPhoto } from '../experience/form'

const most = 10

/** The photos of an experience, the newest first. */
export function usePhotos(
  { file, deleted_file_id }: EditorState,
  change: (fields: Partial<EditorState>) => void,
  sheet: RefObject<SheetHandle | null>,
) {
  // The photos may have changed by the time the camera or gallery returns.
  const latest = useRef(file)
  latest.current = file

  async function add(pick: () => Promise<MediaFile[]>) {
    sheet.current?._onClose()
    const picked = await pick()
    const room = most - latest.current.length
    const added = picked
      .slice(0, room)
      .map(({ path, mime }) => ({ path, mime, image_source: 'local' as const }))
    if (added.length) change({ file: [...added.reverse(), ...latest.current] })
    // The app's copies of photos above the limit are deleted.
    media.clean(picked.slice(room).map(({ path }) => path)).catch(() => {})
  }

  return {
    openCameraPress: () => add(() => fromCamera({ ...imagePickerOpt, cropping: true })),
    openGaleryPress: () =>
      add(() => fromGallery({ ...imagePickerOpt, multiple: true, maxFiles: most - file.length })),
    remove(photo: ExperiencePhoto) {
      change({
        file: file.filter((each) => each !== photo),
        deleted_file_id: isNewPhoto(photo) ? deleted_file_id : [...deleted_file_id, photo.file_id],
      })
    },
  }
}

import { type RefObject, useRef } from 'react'
import { IcCamera, IcImage } from '@/asset/icons/actions'
import { IcLiveCamera } from '@/asset/icons/people'
import { translator } from '@/i18n'
import type { MediaOptions } from '@/platform/types'
import type { PickedMedia } from '@/utilities/media'
import { imagePickerOpt, wholePhoto } from '../inputs/imagePickerOpt'
import { SettingSheet } from '../sheets/SettingSheet'
import type { SheetHandle } from '../sheets/Sheet'
import { fromCamera, fromGallery } from './pick'

export interface MediaProps {
  media: readonly PickedMedia[]
  onChange(media: PickedMedia[]): void
  limit?: number
  /** Allows videos, too; with "gallery" none can be recorded. */
  withVideo?: boolean | 'gallery'
  /** Photos are cropped as they are picked, one at a time. */
  cropping?: boolean
  /** New photos from the camera go to the end, like those from the gallery. */
  inOrder?: boolean
}

const photo = imagePickerOpt
const video = { mediaType: 'video', width: 360, height: 640, compressImageQuality: 0.2 } as const

interface Props extends MediaProps {
  ref: RefObject<SheetHandle | null>
  /** Gets the reason why files were not added, empty when all were. */
  onRefused?(why: string): void
}

/** Asks where photos come from, and adds them while there is room. */
export function MediaSheet({ ref, media, onChange, limit = 10, onRefused, ...options }: Props) {
  const { withVideo, cropping, inOrder } = options
  // The photos may change while the camera is open.
  const latest = useRef(media)
  latest.current = media
  const { t } = translator
  const tooMany = t('imageMax').replace('10', String(limit))
  function end(why = '') {
    ref.current?._onClose()
    onRefused?.(why)
  }

  async function add(pick: typeof fromGallery, wanted: MediaOptions, isNewest = false) {
    if (media.length >= limit) return end(tooMany)
    const files = await pick(wanted)
    // Nothing was picked: the sheet stays open, so that the user can choose another source.
    if (!files.length) return
    const picked = files.map(({ path, mime }) => ({ path, mime }))
    const all = isNewest ? [...picked, ...latest.current] : [...latest.current, ...picked]
    if (all.length > limit) return end(tooMany)
    onChange(all)
    end()
  }
  const camera = (wanted: MediaOptions) => () => void add(fromCamera, wanted, !inOrder)
  const gallery = {
    // Photos that are cropped, or may stand among videos, are made smaller. Others may be documents, and stay
    // sharp.
    ...(withVideo || cropping ? photo : wholePhoto),
    mediaType: withVideo ? 'any' : 'photo',
    cropping,
    multiple: !cropping,
    maxFiles: limit - media.length,
  } as const

  const sources = [
    { icon: <IcCamera />, text: t('take_new_picture'), onPress: camera({ ...photo, cropping }) },
    ...(withVideo === true
      ? [{ icon: <IcLiveCamera width={24} height={24} />, text: t('take_new_video'), onPress: camera(video) }]
      : []),
    {
      icon: <IcImage />,
      text: t('choose_from_gallery'),
      onPress: () => void add(fromGallery, gallery),
    },
  ]

  return <SettingSheet ref={ref} title={t('add_photo')} entries={() => sources} />
}

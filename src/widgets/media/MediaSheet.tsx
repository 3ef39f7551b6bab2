import { type RefObject, useRef } from 'react'
import { IcCamera, IcImage } from '@/asset/icons/actions'
import { IcLiveCamera } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { media as device } from '@/platform/media'
import type { MediaOptions } from '@/platform/types'
import type { PickedMedia } from '@/utilities/media'
import { imagePickerOpt } from '../inputs/imagePickerOpt'
import { Toast } from '../overlays/Toast'
import { SettingSheet } from '../sheets/SettingSheet'
import type { SheetHandle } from '../sheets/Sheet'

export interface MediaProps {
  media: readonly PickedMedia[]
  onChange(media: PickedMedia[]): void
  limit?: number
  /** Videos as well as photos. */
  withVideo?: boolean
  /** Photos are cropped as they are picked, one at a time. */
  cropping?: boolean
  /** New ones from the camera go to the end, like those from the gallery. */
  inOrder?: boolean
}

const photo = imagePickerOpt
const video = { mediaType: 'video', width: 360, height: 640, compressImageQuality: 0.2 } as const

interface Props extends MediaProps {
  ref: RefObject<SheetHandle | null>
}

/** Asks where photos come from, and adds them while there is room. */
export function MediaSheet({ ref, media, onChange, limit = 10, withVideo, cropping, inOrder }: Props) {
  // The camera takes its time.
  const latest = useRef(media)
  latest.current = media
  const { t } = translator

  async function add(pick: () => Promise<readonly PickedMedia[]>, isNewest: boolean) {
    const picked = (await pick().catch(() => [])).map(({ path, mime }) => ({ path, mime }))
    // Nothing was taken: perhaps it comes from elsewhere.
    if (!picked.length) return
    ref.current?._onClose()
    const all = isNewest ? [...picked, ...latest.current] : [...latest.current, ...picked]
    if (all.length <= limit) onChange(all)
    else {
      const text = t('imageMax').replace('10', String(limit))
      Toast.show({ type: 'default', props: { type: 'error', text } })
    }
  }
  const fromCamera = (options: MediaOptions) => () =>
    void add(async () => [await device.openCamera(options)], !inOrder)
  const gallery = {
    // Pictures among videos are memories, and shrink; others may be documents, and stay sharp.
    ...((withVideo || cropping) && photo),
    mediaType: withVideo ? 'any' : 'photo',
    cropping,
    multiple: !cropping,
  } as const
  const fromGallery = () => void add(() => device.openPicker(gallery), false)

  const sources = [
    { icon: <IcCamera />, text: t('take_new_picture'), onPress: fromCamera({ ...photo, cropping }) },
    ...(withVideo ? [{ icon: <IcLiveCamera />, text: t('take_new_video'), onPress: fromCamera(video) }] : []),
    { icon: <IcImage />, text: t('choose_from_gallery'), onPress: fromGallery },
  ]

  return <SettingSheet ref={ref} title={t('add_photo')} entries={() => sources} />
}

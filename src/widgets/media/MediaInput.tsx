import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { IcCamera, IcClose, IcImage, IcLiveCamera, IcUpload } from '../../asset/icons'
import { translator } from '../../i18n'
import { media as device } from '../../platform/media'
import { thumbnail } from '../../platform/thumbnail'
import type { MediaOptions } from '../../platform/types'
import { tw } from '../../theme'
import type { PickedMedia } from '../../utilities/media'
import { Glyph } from '../base/Glyph'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { RoundButton } from '../buttons/RoundButton'
import { ImageAlt } from '../images/ImageAlt'
import { imagePickerOpt } from '../inputs/imagePickerOpt'
import { Toast } from '../overlays/Toast'
import { SettingSheet } from '../sheets/SettingSheet'
import type { SheetHandle } from '../sheets/Sheet'
import { Typography } from '../text/Typography'

export type { PickedMedia }

interface Props {
  media: readonly PickedMedia[]
  onChange(media: PickedMedia[]): void
  limit?: number
  /** Videos as well as photos. */
  withVideo?: boolean
  /** Photos are cropped as they are picked, one at a time. */
  cropping?: boolean
}

const photo = imagePickerOpt
const video = { mediaType: 'video', width: 360, height: 640, compressImageQuality: 0.2 } as const

/** Photos that people add to what they send: new ones from the camera first, then those from the gallery. */
export function MediaInput({ media, onChange, limit = 10, withVideo, cropping }: Props) {
  const sheet = useRef<SheetHandle>(null)
  // The camera takes its time.
  const latest = useRef(media)
  latest.current = media
  const { t } = translator

  async function add(pick: () => Promise<readonly PickedMedia[]>, isNewest: boolean) {
    const picked = (await pick().catch(() => [])).map(({ path, mime }) => ({ path, mime }))
    // Nothing was taken: perhaps it comes from elsewhere.
    if (!picked.length) return
    sheet.current?._onClose()
    const all = isNewest ? [...picked, ...latest.current] : [...latest.current, ...picked]
    if (all.length <= limit) onChange(all)
    else {
      const text = t('imageMax').replace('10', String(limit))
      Toast.show({ type: 'default', props: { type: 'error', text } })
    }
  }
  const fromCamera = (options: MediaOptions) => () =>
    void add(async () => [await device.openCamera(options)], true)
  const gallery = { ...photo, mediaType: withVideo ? 'any' : 'photo', cropping, multiple: !cropping } as const
  const fromGallery = () => void add(() => device.openPicker(gallery), false)

  const sources = [
    { icon: <IcCamera />, text: t('take_new_picture'), onPress: fromCamera({ ...photo, cropping }) },
    ...(withVideo ? [{ icon: <IcLiveCamera />, text: t('take_new_video'), onPress: fromCamera(video) }] : []),
    { icon: <IcImage />, text: t('choose_from_gallery'), onPress: fromGallery },
  ]

  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // A form that is shorter than the screen would stretch it.
        style={tw`grow-0`}
        contentContainerStyle={tw`gap-3`}
      >
        {media.length < limit && (
          <TouchableOpacity
            style={tw`rounded-3 border border-blue50 bg-blue10`}
            boxProps={{ style: tw`h-36 w-32 items-center justify-center gap-2` }}
            onPress={() => sheet.current?._onOpen()}
          >
            <IcUpload />
            <Typography type="Small-Regular" color="blue50">
              {t('add_photo')}
            </Typography>
          </TouchableOpacity>
        )}
        {media.map((each, index) => (
          <Tile key={`${each.path} ${index}`} {...each}>
            <RoundButton
              icon={<IcClose width={18} height={18} />}
              label={`${t('delete')} ${index + 1}`}
              onPress={() => onChange(media.filter((other) => other !== each))}
              style={tw`absolute right-0 top-0`}
            />
          </Tile>
        ))}
      </ScrollView>
      <SettingSheet ref={sheet} title={t('add_photo')} entries={() => sources} />
    </>
  )
}

function Tile({ path, mime, children }: PickedMedia & { children: ReactNode }) {
  const isVideo = mime.startsWith('video')
  const [still, setStill] = useState(isVideo ? undefined : path)
  useEffect(() => {
    if (isVideo) thumbnail(path).then(setStill, () => {})
  }, [])
  return (
    <View style={tw`h-36 w-32 overflow-hidden rounded-3 bg-black10`}>
      {still && <ImageAlt source={{ uri: still }} style={tw`h-full w-full`} />}
      {isVideo && (
        <View style={tw`absolute inset-0 items-center justify-center`}>
          <Glyph name="play-circle" size={36} color="#ffffff" />
        </View>
      )}
      {children}
    </View>
  )
}

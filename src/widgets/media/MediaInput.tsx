import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { IcClose, IcUpload } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { thumbnail } from '@/platform/thumbnail'
import { tw } from '@/theme'
import type { PickedMedia } from '@/utilities/media'
import { Glyph } from '../base/Glyph'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { RoundButton } from '../buttons/RoundButton'
import { ImageAlt } from '../images/ImageAlt'
import { ErrorInput } from '../inputs/ErrorInput'
import { useFilledIn } from '../inputs/filledIn'
import { DoubleTapShield } from '../overlays/TapShield'
import type { SheetHandle } from '../sheets/Sheet'
import { Typography } from '../text/Typography'
import { type MediaProps, MediaSheet } from './MediaSheet'

export type { PickedMedia }

interface Props extends MediaProps {
  /** The text of the tile that adds photos. */
  add?: string
}

/** The photos that users add to a form: new ones from the camera first, then those from the gallery. */
export function MediaInput({ add = translator.t('add_photo'), ...props }: Props) {
  const { media, limit = 10 } = props
  const fillIn = useFilledIn()
  const onChange = (next: PickedMedia[]) => {
    fillIn()
    props.onChange(next)
  }
  /** Why the last files were not added. The message stays until the user picks others. */
  const [refusal, setRefusal] = useState('')
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // Otherwise a form that is shorter than the screen would stretch this row.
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
            <Typography type="Small-Regular" color="blue50" style="text-center" containerStyle="px-2">
              {add}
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
        <DoubleTapShield key={media.length} />
      </ScrollView>
      <ErrorInput error={refusal ? [refusal] : undefined} style={tw`ml-0`} />
      <MediaSheet ref={sheet} {...props} onChange={onChange} onRefused={setRefusal} />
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
    <View style={[tw`h-36 w-32 overflow-hidden rounded-3`, isVideo ? tw`bg-black50` : tw`bg-black10`]}>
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

import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcAttachmentLine, IcClose } from '@/asset/icons/actions'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { useSending } from '@/widgets/inputs/useSending'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { MediaSheet } from '@/widgets/media/MediaSheet'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'

interface Props {
  service_id: number | string
  role?: 'dovuzezez' | 'merchant'
  onSent(): void
}

export function AnswerBox({ service_id, role, onSent }: Props) {
  const dispatch = useDispatch()
  const picture = useSelector(selectors.profilePicture)
  const [description, setDescription] = useState('')
  const [media, setMedia] = useState<PickedMedia[]>([])
  const sheet = useRef<SheetHandle>(null)
  const preview = useRef<SheetHandle<string>>(null)
  // A reply without files doesn't cover the app while it is sent, so people can go on typing.
  const { sending, unlessBusy } = useSending()
  const { t } = translator
  const send = () =>
    dispatch(
      complaint.createChat({
        ...{ service_id, role, description, media },
        ...(media.length > 0 ? cancellableUpload() : sending),
        cb() {
          // Text typed after "Send" was pressed stays in the box.
          setDescription((now) => (now.startsWith(description) ? now.slice(description.length) : now))
          setMedia([])
          onSent()
        },
      }),
    )
  return (
    <View style={tw`gap-2 border-t border-outline bg-white px-4 py-3`}>
      {media.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={tw`gap-4 pr-2 pt-2`}
        >
          {media.map((each, i) => (
            <View key={`${each.path} ${i}`}>
              <TouchableOpacity
                accessibilityLabel={`${t('media')} ${i + 1}`}
                onPress={() => preview.current?._onOpen(each.path)}
              >
                <ImageAlt source={{ uri: each.path }} style={tw`h-14 w-14 rounded-2 border border-blue50`} />
              </TouchableOpacity>
              <TouchableOpacity
                accessibilityLabel={`${t('delete')} ${i + 1}`}
                // The button covers only the corner, since a tap on the picture opens it.
                style={tw`absolute -right-2 -top-2`}
                boxProps={{ style: tw`h-7 w-7 items-center justify-center` }}
                onPress={() => setMedia(media.filter((other) => other !== each))}
              >
                <View
                  style={tw`h-5 w-5 items-center justify-center rounded-full border border-outline bg-white`}
                >
                  <IcClose width={14} height={14} />
                </View>
              </TouchableOpacity>
            </View>
          ))}
          <DoubleTapShield key={media.length} />
        </ScrollView>
      )}
      <View style={tw`flex-row items-center gap-3`}>
        <ImageAlt
          source={picture || ImgNoProfilePict}
          sourceAlt={ImgNoProfilePict}
          style={tw`h-[25px] w-[25px] rounded-full`}
        />
        <TextBox
          multiline
          placeholder={t('reply')}
          value={description}
          onChangeText={setDescription}
          boxStyle={tw`max-h-32 flex-1 items-center rounded-6 py-1 pr-1`}
        >
          <TouchableOpacity
            accessibilityLabel={t('add_photo')}
            boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
            onPress={() => sheet.current?._onOpen()}
          >
            <IcAttachmentLine />
          </TouchableOpacity>
        </TextBox>
        {(!!description || media.length > 0) && (
          <Typography type="Small-Semibold" color="blue50" onPress={() => unlessBusy(send)}>
            {t('send')}
          </Typography>
        )}
      </View>
      <MediaSheet ref={sheet} limit={5} media={media} onChange={setMedia} />
      <Sheet ref={preview} height="full" withCloseButton label={t('media')}>
        {(path) => <ImageAlt source={{ uri: path }} resizeMode="contain" style={tw`w-full grow`} />}
      </Sheet>
    </View>
  )
}

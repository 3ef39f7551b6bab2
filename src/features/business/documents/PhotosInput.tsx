import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { IcClose } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { MediaOptions } from '@/platform/types'
import { tw } from '@/theme'
import { RoundButton } from '@/widgets/buttons/RoundButton'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { fromGallery } from '@/widgets/media/pick'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import type { Photo } from '../account/forms'
import { AddLink } from './AddLink'
import { FileSheet } from './FileSheet'
import { UploadBox } from './UploadBox'

interface Props {
  photos: Photo[]
  onAdd(photo: Photo): void
  onRemove(photo: Photo): void
  picker: MediaOptions
}

const none = { file: '', caption: '' }

/** The photos of a business, with optional captions. */
export function PhotosInput({ photos, onAdd, onRemove, picker }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const [next, setNext] = useState(none)
  const { t } = translator

  async function pick() {
    const [picked] = await fromGallery(picker)
    if (picked) setNext(({ caption }) => ({ file: picked.path, caption }))
  }

  return (
    <View>
      {photos.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={tw`-mx-5 grow-0`}
          contentContainerStyle={tw`gap-3 px-5`}
        >
          {photos.map((photo, i) => (
            <View
              key={`${photo.file} ${i}`}
              style={tw`w-32 overflow-hidden rounded-3 border border-black20 bg-white`}
            >
              <ImageAlt
                source={photo.id === undefined ? { uri: photo.file } : photo.file}
                style={tw`h-36 w-full bg-black10`}
              />
              {!!photo.caption && (
                <Typography type="xSmall-Regular" numberOfLines={3} containerStyle="p-2">
                  {photo.caption}
                </Typography>
              )}
              <RoundButton
                icon={<IcClose width={18} height={18} />}
                label={`${t('delete')} ${i + 1}`}
                onPress={() => onRemove(photo)}
                style={tw`absolute right-0 top-0`}
              />
            </View>
          ))}
        </ScrollView>
      )}
      <AddLink text={t('add_business_photo')} onPress={() => sheet.current?._onOpen()} />
      <DoubleTapShield key={photos.length} />
      <FileSheet
        ref={sheet}
        title={t('add_your_business_photo')}
        add={t('add_photos')}
        isReady={!!next.file}
        onAdd={() => {
          onAdd(next)
          setNext(none)
        }}
      >
        {next.file ? (
          <ImageAlt source={{ uri: next.file }} style={tw`h-36 w-full rounded-3 bg-black10`} />
        ) : (
          <UploadBox text={t('add_your_business_photo')} onPress={pick} />
        )}
        <InputTextNew<string>
          label={`${t('description')} (${t('optional')})`}
          placeholder={t('tell_kelvaro_about_your_photos')}
          value={next.caption}
          onChangeText={(caption) => setNext(({ file }) => ({ file, caption }))}
          multiline
          minHeight={66}
        />
      </FileSheet>
    </View>
  )
}

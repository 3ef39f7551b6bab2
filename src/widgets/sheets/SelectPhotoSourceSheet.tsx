import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { IcCamera, IcImage } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { Sheet, type SheetHandle } from './Sheet'

interface Props {
  ref?: Ref<SheetHandle>
  isAddPhoto?: boolean
  openCameraPress?(): void
  openGaleryPress?(): void
}

/**
 * Asks where a new picture comes from. Its options don't close the sheet: the screen does, before it opens
 * the camera or the gallery.
 */
export function SelectPhotoSourceSheet({ ref, isAddPhoto, openCameraPress, openGaleryPress }: Props) {
  const { t } = translator
  const title = t(isAddPhoto ? 'add_photos' : 'change_profile_photo')
  return (
    <Sheet ref={ref} handle="wide" label={title}>
      <Typography type="Heading3-Semibold" style="text-center leading-[30px]" containerStyle="justify-center">
        {title}
      </Typography>
      <Source icon={<IcCamera />} text={t('take_new_photo')} onPress={openCameraPress} />
      <View style={tw`h-px bg-outline`} />
      <Source icon={<IcImage />} text={t('choose_from_gallery')} onPress={openGaleryPress} />
    </Sheet>
  )
}

const Source = ({ icon, text, onPress }: { icon: ReactNode; text: string; onPress?(): void }) => (
  <TouchableOpacity
    style={tw`py-5`}
    boxProps={{ style: tw`flex-row items-center gap-4` }}
    onPress={() => onPress?.()}
  >
    {icon}
    <Typography type="Small-Regular" containerStyle="shrink">
      {text}
    </Typography>
  </TouchableOpacity>
)

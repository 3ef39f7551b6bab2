import { View } from 'react-native'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import type { MediaOptions } from '@/platform/types'
import { tw } from '@/theme'
import type { PictureValue } from '@/widgets/images/files'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { fromGallery } from '@/widgets/media/pick'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  source?: PictureValue
  picker: MediaOptions
  onPicked(path: string): void
}

/** The picture of a business, and a link to choose another one. */
export function BusinessPicture({ source, picker, onPicked }: Props) {
  async function pick() {
    const [picked] = await fromGallery(picker)
    if (picked) onPicked(picked.path)
  }
  return (
    <View style={tw`items-center gap-3`}>
      <ImageAlt
        source={source || ImgNoProfilePict}
        sourceAlt={ImgNoProfilePict}
        style={tw`h-[88px] w-[88px] rounded-4`}
      />
      <Typography type="Small-Semibold" color="blue50" onPress={pick}>
        {translator.t('change_business_profile_photo')}
      </Typography>
    </View>
  )
}

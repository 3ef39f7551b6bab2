import { useRef } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { media } from '@/platform/media'
import type { MediaFile } from '@/platform/types'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { imagePickerOpt } from '@/widgets/inputs/imagePickerOpt'
import { fromCamera, fromGallery } from '@/widgets/media/pick'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { SelectPhotoSourceSheet } from '@/widgets/sheets/SelectPhotoSourceSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { profile } from '../user/actions'

/** Saves a new profile picture as soon as it is picked, without the rest of the form. */
export function ProfilePictureInput({ onChanged }: { onChanged(): void }) {
  const dispatch = useDispatch()
  const picture = useSelector(selectors.profilePicture)
  const isSent = useSelector(selectors.isLoadingUpdateProfile)
  const sheet = useRef<SheetHandle>(null)

  async function pick(picked: Promise<MediaFile[]>) {
    sheet.current?._onClose()
    // There is no file if people cancel.
    const [file] = await picked
    if (!file) return
    const { path, name, mime } = file
    dispatch(
      profile.updateProfilePicture({
        data: { file: { path, name, type: mime } },
        ...cancellableUpload(),
        cb() {
          onChanged()
          media.clean([path]).catch(() => {})
        },
      }),
    )
  }

  return (
    <View>
      {/* The button stays behind the placeholder, so that it keeps the keyboard focus. */}
      <View style={[tw`items-center gap-4`, isSent && tw`opacity-0`]}>
        <ImageAlt
          source={picture || ImgNoProfilePict}
          sourceAlt={ImgNoProfilePict}
          style={tw`h-[88px] w-[88px] rounded-4`}
        />
        <Typography type="Small-Semibold" color="blue50" onPress={() => sheet.current?._onOpen()}>
          {translator.tCA('change_profile_photo')}
        </Typography>
      </View>
      {isSent && (
        <Shimmer style="absolute inset-0 items-center gap-4">
          <Grey style="h-[88px] w-[88px] rounded-4" />
          <Grey style="h-4 w-[40%] rounded-1" />
        </Shimmer>
      )}
      <SelectPhotoSourceSheet
        ref={sheet}
        openCameraPress={() => pick(fromCamera({ ...imagePickerOpt, cropping: true }))}
        openGaleryPress={() => pick(fromGallery(imagePickerOpt))}
      />
    </View>
  )
}

import { View } from 'react-native'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { useStoredFile } from '@/widgets/images/files'
import { ImageViewerPanel } from '@/widgets/media/ImageViewerPanel'
import type { Attachment } from '../records'

interface Pictures {
  files: Attachment | readonly Attachment[]
  image_source?: string | string[]
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.COMPLAINT_IMAGE]: Pictures
    [name.PREVIEW_IMAGE]: Pictures
  }
}

type Props = ScreenProps<typeof name.COMPLAINT_IMAGE | typeof name.PREVIEW_IMAGE>

/** What is attached to a complaint or to a message about it, full screen. */
export default function ComplaintImage({ route }: Props) {
  const toSource = useStoredFile()
  const pages = [route.params.files].flat().map(({ file }) => {
    const { uri: url = file, headers } = toSource(file) ?? {}
    return { url, props: { headers } }
  })
  return (
    <View style={tw`fill overflow-hidden rounded-t-4 bg-black60`}>
      <ImageViewerPanel imageUrls={pages} />
    </View>
  )
}

import { useWindowDimensions, View } from 'react-native'
import { maxAppWidth } from '@/platform/page'
import { tw } from '@/theme'
import { useStoredFile } from '@/widgets/images/files'
import { isVideo } from '@/widgets/media/PlayVideo'
import { PreviewItem } from '@/widgets/media/PreviewItem'
import type { ReviewFile } from '../records'

/** One photo or video of a review or tip, as wide as the screen allows. */
export function MediaTile({ type = 'image', file, thumbnail, title = ' ' }: ReviewFile & { title?: string }) {
  const { width } = useWindowDimensions()
  const still = useStoredFile()(isVideo(type) ? thumbnail : file)
  return (
    <View style={tw`overflow-hidden rounded-4`}>
      <PreviewItem
        type={type}
        thumbnail={still?.uri}
        headers={still?.headers}
        uri={file}
        title={title}
        desiredWidth={Math.min(width, maxAppWidth)}
      />
    </View>
  )
}

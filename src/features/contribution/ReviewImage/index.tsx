import { name, type ScreenProps } from '@/navigation/name'
import { useStoredFile } from '@/widgets/images/files'
import { ImageViewerPanel } from '@/widgets/media/ImageViewerPanel'

declare module '@/navigation/name' {
  interface RouteParams {
    /** `files` is a storage key when `image_source` is "kelvaro", otherwise a full URL. */
    [name.REVIEW_IMAGE]: { files: string; image_source?: string }
  }
}

/** One picture, full screen. */
export default function ReviewImage({ route }: ScreenProps<typeof name.REVIEW_IMAGE>) {
  const { files, image_source } = route.params
  const stored = useStoredFile()(files)
  const { uri: url = files, headers } = image_source === 'kelvaro' && stored ? stored : { uri: files }
  return <ImageViewerPanel imageUrls={[{ url, props: { headers } }]} />
}

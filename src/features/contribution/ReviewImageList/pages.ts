import type { RemoteFile } from '@/platform/types'
import type { MediaViewerItem } from '@/widgets/media/ImageViewerPanel'
import { isVideo } from '@/widgets/media/PlayVideo'

/** Records of different kinds name the picture differently; a video also has a still one. */
export interface MediaFile {
  type?: string | number
  file?: string
  thumbnail?: string
  link?: string
  filename?: string
  created_at?: string
}

type ToSource = (text: string | undefined) => RemoteFile | undefined

/** What the viewer shows for each file. `toSource` makes storage keys into addresses with the session's header. */
export const pagesOf = (files: readonly (MediaFile | null)[], toSource: ToSource): MediaViewerItem[] =>
  files.flatMap((each) => {
    const { type, file, thumbnail, link, filename } = each ?? {}
    const picture = toSource((isVideo(type) && thumbnail) || link || filename || file)
    // Some entries are empty.
    if (!picture) return []
    return { url: picture.uri, type, videoUrl: file, props: { headers: picture.headers } }
  })

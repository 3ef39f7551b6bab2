import type { RemoteFile } from '@/platform/types'
import type { MediaViewerItem } from '@/widgets/media/ImageViewerPanel'
import { isVideo } from '@/widgets/media/PlayVideo'

/** A picture is in `link`, `filename` or `file`, depending on the record; `thumbnail` is a video's still. */
export interface MediaFile {
  type?: string | number
  file?: string
  thumbnail?: string
  link?: string
  filename?: string
  created_at?: string
}

type ToSource = (text: string | undefined) => RemoteFile | undefined

/** The pages of the viewer. `toSource` turns a storage key into a URL with the session's header. */
export const pagesOf = (files: readonly (MediaFile | null)[], toSource: ToSource): MediaViewerItem[] =>
  files.flatMap((each) => {
    const { type, file, thumbnail, link, filename } = each ?? {}
    const picture = toSource((isVideo(type) && thumbnail) || link || filename || file)
    // Some entries are empty.
    if (!picture) return []
    return { url: picture.uri, type, videoUrl: file, props: { headers: picture.headers } }
  })

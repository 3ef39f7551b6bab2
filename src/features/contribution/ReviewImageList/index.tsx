import { View, type ViewStyle } from 'react-native'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { useStoredFile } from '@/widgets/images/files'
import { ImageViewerPanel } from '@/widgets/media/ImageViewerPanel'
import { ReviewInfoCell } from '../review/ReviewInfoCell'
import { type MediaFile, pagesOf } from './pages'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REVIEW_IMAGE_LIST]: {
      files?: readonly (MediaFile | null)[]
      /** The index of the file that was tapped. */
      first?: number
      name?: string
      date?: string
      photo?: string
      badge?: string
      badgeAlt?: string
    }
  }
}

type Props = ScreenProps<typeof name.REVIEW_IMAGE_LIST>

/** The pictures and videos of one review, full screen, and who took them. */
export default function ReviewImageList({ route: { params } }: Props) {
  const { files = [], first, name, date, photo, badge, badgeAlt } = params ?? {}
  const toSource = useStoredFile()
  return (
    <View style={tw`fill overflow-hidden rounded-t-4 bg-black60`}>
      <ImageViewerPanel
        imageUrls={pagesOf(files, toSource)}
        // Empty entries of `files` have no page, so a page's index can differ from that of its file.
        first={pagesOf(files.slice(0, first ?? 0), toSource).length}
      />
      <View style={author}>
        <ReviewInfoCell
          isDestinationPhoto
          photo={photo}
          name={name}
          rate_date={date || files.at(-1)?.created_at}
          iconLevel={badge}
          iconLevelAlt={badgeAlt}
        />
      </View>
    </View>
  )
}

/** A shade keeps the white texts readable on a bright sky. */
const author = {
  ...tw`absolute inset-x-0 top-0 px-4 pb-10 pt-4`,
  pointerEvents: 'none',
  backgroundImage: 'linear-gradient(rgba(0,0,0,0.45), rgba(0,0,0,0))',
} as ViewStyle

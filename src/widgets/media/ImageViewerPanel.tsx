import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import type { RemoteFile } from '@/platform/types'
import { tw } from '@/theme'
import { FadingPicture } from '../images/FadingPicture'
import { Carousel } from './Carousel'
import { isVideo, PlayVideo } from './PlayVideo'

export interface MediaViewerItem {
  /** The address of the picture, or of a video's still picture. */
  url: string
  /** "video" or 2 marks a video. */
  type?: string | number
  /** The address or storage key of the video. */
  videoUrl?: string
  props?: Pick<RemoteFile, 'headers'>
}

const Page = ({ url, type, videoUrl, props }: MediaViewerItem) => (
  <View style={tw`fill justify-center overflow-hidden rounded-t-4 bg-black60`}>
    <FadingPicture
      source={{ uri: url, headers: props?.headers }}
      resizeMode="contain"
      style={tw`h-full w-full`}
    />
    {isVideo(type) && <PlayVideo uri={videoUrl} headers={props?.headers} />}
  </View>
)

interface Props {
  imageUrls?: readonly MediaViewerItem[] | null
  /** The page that shows at the beginning. */
  first?: number
}

/** Pictures and videos to swipe through, each shown whole on a page of its own. */
export function ImageViewerPanel({ imageUrls, first }: Props) {
  const window = useWindowDimensions()
  // The window's height is only the first guess, because a header takes a part of it.
  const [height, setHeight] = useState(window.height)
  return (
    <View style={tw`fill`} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Carousel
        data={imageUrls}
        defaultIndex={first}
        renderItem={(item) => <Page {...item} />}
        height={height}
      />
    </View>
  )
}

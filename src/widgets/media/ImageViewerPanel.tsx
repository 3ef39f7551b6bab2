import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import type { RemoteFile } from '@/platform/types'
import { tw } from '@/theme'
import { FadingPicture } from '../images/FadingPicture'
import { Carousel } from './Carousel'
import { isVideo, PlayVideo } from './PlayVideo'

export interface MediaViewerItem {
  /** The picture's address; for a video its still picture's. */
  url: string
  /** "video" or 2 marks a video. */
  type?: string | number
  /** The address or storage key for the player. */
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

/** Pictures and videos, one a page, each seen whole. */
export function ImageViewerPanel({ imageUrls, first }: Props) {
  const window = useWindowDimensions()
  // A header takes its part of the window.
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

import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { RemoteFile } from '@/platform/types'
import { tw } from '@/theme'
import { getNewHeight } from '@/utilities/numbers'
import { FadingPicture } from '../images/FadingPicture'
import { isVideo, PlayVideo } from './PlayVideo'

interface Props {
  /** The address of the picture, or of a video's still picture. */
  thumbnail?: string
  /** The address or storage key of the video. */
  uri?: string
  headers?: RemoteFile['headers']
  desiredWidth: number
  /** "video" or 2 marks a video. */
  type?: string | number
  /** The title of the video player. */
  title?: string
  style?: StyleProp<ViewStyle>
}

/** A picture or video whose height follows from its proportions. It is hidden until those are known. */
export function PreviewItem({ thumbnail, uri, headers, desiredWidth, type, title, style }: Props) {
  const width = desiredWidth - 40
  // A video without a still picture gets a height at once, so that it can be played.
  const [height, setHeight] = useState(isVideo(type) && !thumbnail ? Math.round(width * 0.6) : 0)
  return (
    <View style={[tw`overflow-hidden border-outline`, style, { width, height, borderWidth: height ? 1 : 0 }]}>
      <FadingPicture
        source={thumbnail ? { uri: thumbnail, headers } : undefined}
        style={height ? tw`fill` : { width, height: width }}
        onLoad={(natural) => setHeight(getNewHeight(desiredWidth, natural.width, natural.height))}
      />
      {isVideo(type) && <PlayVideo uri={uri} headers={headers} title={title} />}
    </View>
  )
}

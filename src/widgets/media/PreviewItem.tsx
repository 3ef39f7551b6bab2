import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { RemoteFile } from '@/platform/types'
import { tw } from '@/theme'
import { getNewHeight } from '@/utilities/numbers'
import { FadingPicture } from '../images/FadingPicture'
import { isVideo, PlayVideo } from './PlayVideo'

interface Props {
  /** The picture's address; for a video its still picture's. */
  thumbnail?: string
  /** The address or storage key for the player. */
  uri?: string
  headers?: RemoteFile['headers']
  desiredWidth: number
  /** "video" or 2 marks a video. */
  type?: string | number
  /** The player's. */
  title?: string
  style?: StyleProp<ViewStyle>
}

/** As high as the picture's proportions ask, and out of sight until they are known. */
export function PreviewItem({ thumbnail, uri, headers, desiredWidth, type, title, style }: Props) {
  const width = desiredWidth - 40
  // A video without a still picture can be played all the same.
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

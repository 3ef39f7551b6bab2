import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { isVideo } from '@/widgets/media/PlayVideo'
import type { ReviewFile } from '../records'

interface Props {
  file: Pick<ReviewFile, 'type' | 'file' | 'thumbnail'>
  style?: StyleProp<ViewStyle & ImageStyle>
}

/** A small picture of a photo or video. A video without a `thumbnail` shows a play icon. */
export const Still = ({ file: { type, file, thumbnail }, style }: Props) =>
  isVideo(type) && !thumbnail ? (
    <View style={[tw`items-center justify-center bg-black50`, style]}>
      <Glyph name="play-circle" size={24} color="#ffffff" />
    </View>
  ) : (
    <ImageAlt source={thumbnail} sourceAlt={isVideo(type) ? undefined : file} style={style} />
  )

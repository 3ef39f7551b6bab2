import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import type { PictureProps } from '@/platform/types'
import { tw } from '@/theme'
import { FadingPicture } from './FadingPicture'
import type { PictureValue } from './files'
import { usePictureChain } from './usePictureChain'

interface Props extends ViewProps, Pick<PictureProps, 'resizeMode' | 'onError'> {
  url?: PictureValue
  /** Shown where `url` is missing or fails. */
  urlAlt?: PictureValue
  imageStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Like `ImageAlt`, with content on top of the picture. If that is only a name, use a `PictureTile`. */
export function ImageBackgroundAlt({
  url,
  urlAlt,
  resizeMode,
  onError,
  imageStyle,
  children,
  ...props
}: Props) {
  const [shown, showNext] = usePictureChain(url, urlAlt, [url])
  return (
    <View {...props}>
      <FadingPicture
        source={shown}
        resizeMode={resizeMode}
        style={[tw`absolute inset-0`, imageStyle]}
        onError={() => {
          showNext()
          onError?.()
        }}
      />
      {children}
    </View>
  )
}

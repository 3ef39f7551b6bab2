import { FadingPicture, type FadingPictureProps } from './FadingPicture'
import type { PictureValue } from './files'
import { usePictureChain } from './usePictureChain'

interface Props extends Omit<FadingPictureProps, 'source'> {
  source?: PictureValue
  /** Shown where `source` is missing or fails. */
  sourceAlt?: PictureValue
}

/**
 * A picture from the server, by its storage key or address. If it is missing or fails, `sourceAlt` shows
 * instead, and after that the default picture.
 */
export function ImageAlt({ source, sourceAlt, onError, ...props }: Props) {
  const [shown, showNext] = usePictureChain(source, sourceAlt, [source, sourceAlt])
  return (
    <FadingPicture
      {...props}
      source={shown}
      onError={() => {
        showNext()
        onError?.()
      }}
    />
  )
}

import { FadingPicture, type FadingPictureProps } from './FadingPicture'
import type { PictureValue } from './files'
import { usePictureChain } from './usePictureChain'

interface Props extends Omit<FadingPictureProps, 'source'> {
  source?: PictureValue
  /** Shown where `source` is missing or fails. */
  sourceAlt?: PictureValue
}

/** A picture from the server, by its storage key or address: where it is missing or fails, another one takes its place. */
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

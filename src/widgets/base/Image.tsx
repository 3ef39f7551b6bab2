import { useState } from 'react'
import { FadingPicture, type FadingPictureProps } from '../images/FadingPicture'
import type { PictureSource } from '../images/files'

const fileOf = (source?: PictureSource) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : source

/**
 * A picture of the app, or one whose source the caller makes; from the server take `ImageAlt`. Once it is there, a
 * renewed session does not load it again.
 */
export function Image({ source, ...props }: FadingPictureProps) {
  const [loaded, setLoaded] = useState<PictureSource>()
  const shown = fileOf(loaded) === fileOf(source) ? loaded : source
  return <FadingPicture onLoad={() => setLoaded(source)} {...props} source={shown} />
}

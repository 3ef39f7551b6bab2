import { useState } from 'react'
import { FadingPicture, type FadingPictureProps } from '../images/FadingPicture'
import type { PictureSource } from '../images/files'

const fileOf = (source?: PictureSource) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : source

/**
 * A picture of the app, or one whose source the caller makes; for a picture from the server use `ImageAlt`. A
 * loaded picture is not loaded again when the session in its headers is renewed.
 */
export function Image({ source, ...props }: FadingPictureProps) {
  const [loaded, setLoaded] = useState<PictureSource>()
  const shown = fileOf(loaded) === fileOf(source) ? loaded : source
  return <FadingPicture onLoad={() => setLoaded(source)} {...props} source={shown} />
}

import { useState } from 'react'
import { FadingPicture, type FadingPictureProps } from '../images/FadingPicture'

/**
 * A picture of the app, or one whose source the caller makes; from the server take `ImageAlt`. Once its picture is there it stays as it is, whatever the caller
 * changes.
 */
export function Image(props: FadingPictureProps) {
  const [loaded, setLoaded] = useState<FadingPictureProps>()
  return <FadingPicture onLoad={() => setLoaded(props)} {...(loaded ?? props)} />
}

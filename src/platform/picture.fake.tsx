import { Image } from 'react-native'
import type { PictureProps } from './types'

/** Loads nothing: tests fire events such as `onLoad` themselves. */
export const Picture = (props: PictureProps) => <Image {...(props as object)} />

import { Image } from 'react-native'
import type { PictureProps } from './types'

/** Its events are fired by the test. */
export const Picture = (props: PictureProps) => <Image {...(props as object)} />

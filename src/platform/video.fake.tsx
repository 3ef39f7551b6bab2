import { View } from 'react-native'
import type { RemoteFileProps } from './types'

export const Video = (props: RemoteFileProps) => <View testID="video" {...props} />

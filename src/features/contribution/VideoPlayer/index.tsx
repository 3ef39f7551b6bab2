import { useIsFocused } from '@react-navigation/native'
import { View } from 'react-native'
import { name, type ScreenProps } from '@/navigation/name'
import type { RemoteFile } from '@/platform/types'
import { Video } from '@/platform/video'
import { tw } from '@/theme'
import { safeHeaders } from '@/widgets/images/files'
import { addressOf } from './address'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.VIDEO_PLAYER]: { uri: RemoteFile }
  }
}

type Props = ScreenProps<typeof name.VIDEO_PLAYER>

export default function VideoPlayer({ route }: Props) {
  const { headers, uri } = route.params.uri
  const address = addressOf(uri)
  const style = tw`fill bg-fullBlack`
  // Stops the video when a push message or a link opens another screen above it.
  if (!useIsFocused()) return <View style={style} />
  return <Video source={{ uri: address, headers: safeHeaders(address, headers) }} style={style} />
}

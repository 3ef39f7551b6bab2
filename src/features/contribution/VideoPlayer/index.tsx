import type { RemoteFile } from '../../../platform/types'
import { Video } from '../../../platform/video'
import { tw } from '../../../theme'
import { safeHeaders } from '../../../widgets/images/files'
import { addressOf } from './address'

interface Props {
  /** `uri.uri` may also be a storage key. */
  route: { params: { uri: RemoteFile; title?: string } }
}

export default function VideoPlayer({ route }: Props) {
  const { headers, uri } = route.params.uri
  const address = addressOf(uri)
  return (
    <Video source={{ uri: address, headers: safeHeaders(address, headers) }} style={tw`fill bg-fullBlack`} />
  )
}

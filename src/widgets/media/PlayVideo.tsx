import { StyleSheet } from 'react-native'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { RemoteFile } from '@/platform/types'
import { tw } from '@/theme'
import { Glyph } from '../base/Glyph'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { safeHeaders } from '../images/files'

interface Props {
  /** An address or a storage key. */
  uri?: string
  headers?: RemoteFile['headers']
  title?: string
}

export const isVideo = (type?: string | number) => type === 'video' || type === 2

/** Lies over the still picture of a video and opens the player. */
export const PlayVideo = ({ uri = '', headers, title = ' ' }: Props) => (
  <TouchableOpacity
    accessibilityLabel="Video"
    style={[StyleSheet.absoluteFill, tw`items-center justify-center bg-[#00000099]`]}
    onPress={() =>
      service.navigate(name.VIDEO_PLAYER, { uri: { uri, headers: safeHeaders(uri, headers) }, title })
    }
  >
    <Glyph name="play-circle" size={48} color="#ffffff" />
  </TouchableOpacity>
)

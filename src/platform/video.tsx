import { useVideoPlayer, VideoView } from 'expo-video'
import type { RemoteFileProps } from './types'

export const Video = ({ source, style }: RemoteFileProps) => {
  const player = useVideoPlayer(source, (created) => created.play())
  return <VideoView player={player} style={style} nativeControls contentFit="contain" />
}

import type { Thumbnail } from './types'

export const thumbnail: Thumbnail = async (videoPath) => {
  const { createVideoThumbnail } = await import('react-native-compressor')
  const { path } = await createVideoThumbnail(videoPath)
  return path.startsWith('/') ? `file://${path}` : path
}

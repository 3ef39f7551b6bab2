import { getThumbnailAsync } from 'expo-video-thumbnails'
import type { Thumbnail } from './types'

export const thumbnail: Thumbnail = async (videoPath) => (await getThumbnailAsync(videoPath, { time: 1 })).uri

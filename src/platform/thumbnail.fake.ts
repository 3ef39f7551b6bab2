import type { Thumbnail } from './types'

export const thumbnail: Thumbnail = async (videoPath) => `${videoPath}.jpg`

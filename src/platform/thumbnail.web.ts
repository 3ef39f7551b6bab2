import { read, register } from './files.web'
import type { Thumbnail } from './types'

export const thumbnail: Thumbnail = async (videoPath) => {
  const address = URL.createObjectURL(await read(videoPath))
  try {
    const video = Object.assign(document.createElement('video'), { muted: true, src: address })
    await new Promise((resolve, reject) => {
      video.onloadedmetadata = () => {
        video.currentTime = 0.001
      }
      video.onseeked = resolve
      video.onerror = reject
    })
    const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight)
    canvas.getContext('2d')!.drawImage(video, 0, 0)
    return register(await canvas.convertToBlob({ type: 'image/jpeg' }), 'thumbnail.jpg')
  } finally {
    URL.revokeObjectURL(address)
  }
}

import { Image } from 'react-native'
import type { Transcode } from './types'

export const transcode: Transcode = async ({ path, mime }, { maxHeight, signal, onProgress }) => {
  // The library starts its native code as soon as it is loaded, so it is imported only when it is needed.
  const { createVideoThumbnail, Image: photos, Video: films } = await import('react-native-compressor')
  const isFilm = mime.startsWith('video')
  const { width, height } = await (isFilm ? createVideoThumbnail(path) : Image.getSize(path))
  // The library limits the longer side, while `maxHeight` is the height.
  const longest = Math.round(maxHeight * Math.max(1, width / height))

  if (!isFilm) {
    const output = mime === 'image/png' ? 'png' : 'jpg'
    const copy = await photos.compress(path, { maxWidth: longest, maxHeight: longest, output })
    return { path: copy, mime: copy.endsWith('.jpg') ? 'image/jpeg' : mime }
  }

  // The user may have cancelled while the size was read.
  if (signal?.aborted) throw new Error('Given up')
  let id = ''
  const options = {
    maxSize: longest,
    getCancellationId(given: string) {
      id = given
    },
  }
  // If a film is cancelled just before its end, Android never reports that, and may still report progress.
  const givenUp = new Promise<never>((_, fail) =>
    signal?.addEventListener('abort', () => {
      films.cancelCompression(id)
      fail(new Error('Given up'))
    }),
  )
  const smaller = films.compress(path, options, (part) => {
    if (!signal?.aborted) onProgress?.(part)
  })
  return { path: await Promise.race([smaller, givenUp]), mime: 'video/mp4' }
}

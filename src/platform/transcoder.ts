import { Image } from 'react-native'
import type { Transcode } from './types'

/** By the codecs of the phone. */
export const transcode: Transcode = async ({ path, mime }, { highest, signal, onProgress }) => {
  // It asks for its native half as soon as it is loaded: not before there is something to do.
  const { createVideoThumbnail, Image: photos, Video: films } = await import('react-native-compressor')
  const isFilm = mime.startsWith('video')
  const { width, height } = await (isFilm ? createVideoThumbnail(path) : Image.getSize(path))
  // What it takes is the longer side, whichever that is.
  const longest = Math.round(highest * Math.max(1, width / height))

  if (!isFilm) {
    const output = mime === 'image/png' ? 'png' : 'jpg'
    const copy = await photos.compress(path, { maxWidth: longest, maxHeight: longest, output })
    return { path: copy, mime: copy.endsWith('.jpg') ? 'image/jpeg' : mime }
  }

  // Asking for its size takes a moment, too.
  if (signal?.aborted) throw new Error('Given up')
  let id = ''
  const options = {
    maxSize: longest,
    getCancellationId(given: string) {
      id = given
    },
  }
  // Android tells no end of a film that is given up in its last moment, and its progress may still arrive.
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

import { redraw } from './canvas'
import { read, register } from './files.web'
import type { Transcode } from './types'

type Wanted = Parameters<Transcode>[1]

const even = (length: number) => Math.max(2, Math.floor(length / 2) * 2)

const within =
  (maxHeight: number) =>
  (width: number, height: number): [number, number] => {
    const lower = Math.min(maxHeight, height)
    return [even((lower * width) / height), even(lower)]
  }

/** Uses the codecs of the browser. A film for which it has none stays as it is. */
async function shrinkFilm(
  film: Blob,
  mime: string,
  { maxHeight, signal, onProgress }: Wanted,
): Promise<Blob> {
  const codecs = await import('mediabunny')
  const input = new codecs.Input({ formats: codecs.ALL_FORMATS, source: new codecs.BlobSource(film) })
  const track = await input.getPrimaryVideoTrack()
  if (!track) throw new Error('There is no picture in this film')
  const [width, height] = within(maxHeight)(await track.getDisplayWidth(), await track.getDisplayHeight())
  const own = { 'video/quicktime': codecs.MovOutputFormat, 'video/webm': codecs.WebMOutputFormat }[mime]
  const target = new codecs.BufferTarget()
  const conversion = await codecs.Conversion.init({
    input,
    output: new codecs.Output({ format: new (own ?? codecs.Mp4OutputFormat)(), target }),
    tracks: 'primary',
    video: {
      ...{ width, height, fit: 'fill', allowTransformationMetadata: false },
      quality: new codecs.Quality('medium'),
    },
    showWarnings: false,
  })
  if (conversion.discardedTracks.length) return film
  conversion.onProgress = onProgress
  const stop = () => void conversion.cancel()
  // The user may have cancelled while the film was read.
  if (signal?.aborted) stop()
  signal?.addEventListener('abort', stop)
  try {
    await conversion.execute()
  } finally {
    signal?.removeEventListener('abort', stop)
  }
  return new Blob([target.buffer!], { type: own ? mime : 'video/mp4' })
}

export const transcode: Transcode = async ({ path, mime }, wanted) => {
  const file = await read(path)
  const copy = await (mime.startsWith('video')
    ? shrinkFilm(file, mime, wanted)
    : redraw(await createImageBitmap(file), { scaled: within(wanted.maxHeight), type: mime }))
  return { path: register(copy, copy.type.replace('/', '.')), mime: copy.type }
}

import type { Transfer } from '@/api/doRequest'
import { files } from '@/platform/files'
import { transcode } from '@/platform/transcoder'
import type { MediaFile } from '@/platform/types'

/**
 * A photo or film on the device. Two picks of the same file are two entries. One that goes out under the name of another
 * file says which.
 */
export type PickedMedia = Pick<MediaFile, 'path' | 'mime'> & Partial<Pick<MediaFile, 'name'>>

export const extensionOf = (path: string) => path.slice(path.lastIndexOf('.') + 1)

/** What leaves the device is no higher than this, in pixels. */
const highest = 720

/**
 * Smaller copies for sending, in the same order and under the same names. One that can't be read fails all: nothing is
 * sent by halves. Photos take no time worth telling, films do.
 */
export async function compress(
  media: readonly PickedMedia[],
  { signal, onPrepared }: Transfer = {},
): Promise<PickedMedia[]> {
  const films = new Set(media.filter(({ mime }) => mime.startsWith('video')).map(({ path }) => path))
  let done = 0
  const copies = new Map<string, PickedMedia>()
  for (const { path, mime } of media) {
    if (copies.has(path)) continue
    if (signal?.aborted) throw new Error('Given up')
    const onProgress = films.has(path)
      ? (part: number) => onPrepared?.((done + part) / films.size)
      : undefined
    const copy = await transcode({ path, mime }, { highest, signal, onProgress })
    copies.set(path, copy.mime === mime ? { ...copy, name: path } : copy)
    if (films.has(path)) onPrepared?.(++done / films.size)
  }
  return media.map(({ path }) => copies.get(path)!)
}

/** Adds each as a part of the form, "file_0.jpg"; with the id that they belong to, "file_0.12.1766454000000.jpg". */
export async function appendMedia(
  form: FormData,
  part: string,
  media: readonly PickedMedia[],
  id?: number | string,
) {
  for (const [i, { path, mime, name = path }] of media.entries()) {
    const sent = [`file_${i}`, ...(id ? [id, Date.now()] : []), extensionOf(name)].join('.')
    await files.append(form, part, { path, name: sent, type: mime })
  }
}

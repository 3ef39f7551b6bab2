import type { Transfer } from '@/api/doRequest'
import { files } from '@/platform/files'
import { transcode } from '@/platform/transcoder'
import type { MediaFile } from '@/platform/types'

/**
 * A photo or film on the device; a file that is picked twice has two entries. `name` tells the file's ending
 * where `path` does not.
 */
export type PickedMedia = Pick<MediaFile, 'path' | 'mime'> & Partial<Pick<MediaFile, 'name'>>

export const extensionOf = (path: string) => path.slice(path.lastIndexOf('.') + 1)

/** In pixels, of photos and films that are sent. */
const maxHeight = 720

/**
 * Makes smaller copies for sending, in the same order and under the same names. If one can't be read, all
 * fail, so that nothing is sent in part. Only films count for `onPrepared`: photos take hardly any time.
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
    const copy = await transcode({ path, mime }, { maxHeight, signal, onProgress })
    copies.set(path, copy.mime === mime ? { ...copy, name: path } : copy)
    if (films.has(path)) onPrepared?.(++done / films.size)
  }
  return media.map(({ path }) => copies.get(path)!)
}

/** Adds each file to the form as "file_0.jpg", or with an id and the time, "file_0.12.1766454000000.jpg". */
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

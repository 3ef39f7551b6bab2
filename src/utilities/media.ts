import { files } from '@/platform/files'
import { transcode } from '@/platform/transcoder'
import type { MediaFile } from '@/platform/types'

/** A photo or video on the device. Two picks of the same file are two entries. */
export type PickedMedia = Pick<MediaFile, 'path' | 'mime'>

interface MediaCompressionJob {
  in: string
  out: string
  type: 'image' | 'video'
}

export const extensionOf = (path: string) => path.slice(path.lastIndexOf('.') + 1)

const jobOf = ({ path, mime }: PickedMedia): MediaCompressionJob => ({
  in: path,
  out: `${path}-out.${extensionOf(path)}`,
  type: /image/i.test(mime) ? 'image' : 'video',
})

/** At most 720 pixels high, and as wide as that asks; video encoders want even numbers. */
const scale = "scale='bitand(oh*dar,65534)':'min(720,ih)'"

/** What FFmpeg is told to shrink all of them in one run. A list, so that no path can add to it. */
const compresMedias = (jobs: MediaCompressionJob[]) => [
  '-hide_banner',
  '-y',
  ...jobs.flatMap((job) => ['-i', job.in]),
  ...jobs.flatMap(({ type, out }, i) => [
    ...['-map', String(i), '-vf', scale],
    ...(type === 'video' ? ['-preset', 'fast', '-crf', '28'] : []),
    out,
  ]),
]

/** The shrunk copies, in the same order. One that can't be read fails all: nothing is sent by halves. */
export async function compress(media: PickedMedia[], signal?: AbortSignal): Promise<PickedMedia[]> {
  if (!media.length) return []
  // The same file twice would be written twice at once.
  const jobs = new Map(media.map((each) => [each.path, jobOf(each)]))
  const code = await transcode(compresMedias([...jobs.values()]), signal)
  if (code !== 0) throw new Error('')
  return media.map(({ path, mime }) => ({ path: jobs.get(path)!.out, mime }))
}

/** Adds each as a part of the form, "file_0.jpg"; with the id that they belong to, "file_0.12.1766454000000.jpg". */
export async function appendMedia(form: FormData, part: string, media: PickedMedia[], id?: number | string) {
  for (const [i, { path, mime }] of media.entries()) {
    const name = [`file_${i}`, ...(id ? [id, Date.now()] : []), extensionOf(path)].join('.')
    await files.append(form, part, { path, name, type: mime })
  }
}

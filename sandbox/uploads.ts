import { randomUUID } from 'node:crypto'
import type { ReviewFile } from '../src/features/contribution/records.ts'
import { refuse } from './refusal.ts'
import { seeded } from './world.ts'

const state = seeded(() => ({ files: {} as Record<string, File> }))

export const uploadedFile = (key: string): File | undefined => state.files[key]

/** Keeps an uploaded file and returns its key, which loads it like any stored file. */
export function keepFile(file: File) {
  const key = `uploads/${randomUUID()}`
  state.files[key] = file
  return key
}

/** Keeps the files of one field of a form; each gets a key. */
export const keepFiles = (part: unknown) =>
  [part].flat().map((file) => {
    if (!(file instanceof File) || !file.size)
      return refuse(['A file did not arrive', 'Ada file yang tidak sampai. Coba kirim lagi, ya'])
    return { key: keepFile(file), type: file.type }
  })

/** Keeps the photos and videos of a form, if it has any, and returns them as reviews and tips list them. */
export const keepMedia = (part: unknown) =>
  keepFiles(part ?? []).map(
    ({ key, type }): ReviewFile =>
      type.startsWith('video') ? { type: 'video', file: key } : { type: 'image', file: key, thumbnail: key },
  )

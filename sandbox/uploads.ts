import { randomUUID } from 'node:crypto'
import { refuse } from './refusal.ts'
import { seeded } from './world.ts'

const state = seeded(() => ({ files: {} as Record<string, File> }))

export const uploadedFile = (key: string): File | undefined => state.files[key]

/** Keeps the files of one part of a form and gives their keys, which lead to them like those of any stored file. */
export const keepFiles = (part: unknown) =>
  [part].flat().map((file) => {
    if (!(file instanceof File) || !file.size) return refuse('A file did not arrive')
    const key = `uploads/${randomUUID()}`
    state.files[key] = file
    return { key, type: file.type }
  })

import { note } from './testing'
import type { Downloads } from './types'

const saved = new Set<string>()

export const downloads: Downloads = {
  requestStoragePermission: async () => true,
  exists: async (name) => saved.has(name),
  async save(url, name) {
    note('download', url, name)
    saved.add(name)
  },
  open: async (name) => note('openFile', name),
}

import { note } from './testing'
import type { Downloads } from './types'

const saved = new Map<string, string>()

export const downloads: Downloads = {
  requestStoragePermission: async () => true,
  exists: async (name) => saved.has(name),
  async save(url, name) {
    const answer = await fetch(url)
    if (!answer.ok) throw new Error(`The download was answered with ${answer.status}`)
    saved.set(name, URL.createObjectURL(await answer.blob()))
  },
  async open(name) {
    note('openFile', name)
    Object.assign(document.createElement('a'), { href: saved.get(name), download: name }).click()
  },
}

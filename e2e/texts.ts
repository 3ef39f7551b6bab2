import { readdir } from 'node:fs/promises'
import { join } from 'node:path'

export type Language = 'en' | 'id'

/** The app's texts by their keys, so that one journey can run in both languages. */
export async function texts(language: Language): Promise<(key: string) => string> {
  const folder = join(import.meta.dirname, '../src/i18n', language)
  const files = (await readdir(folder)).filter((file) => file !== 'index.ts')
  const parts = await Promise.all(files.map((file) => import(join(folder, file))))
  const table: Record<string, string> = Object.assign({}, ...parts.map((part) => part.default))
  // "password" has no English text: the app shows the key itself.
  return (key) => table[key] ?? key
}

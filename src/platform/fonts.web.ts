import { Asset } from 'expo-asset'
import { late } from './late'

/** Texts wait for their file, which the browser fetches when a screen first needs it, and do without if none comes. */
const rule = ([family, file]: [string, number]) =>
  `@font-face{font-family:"${family}";font-display:block;src:url("${Asset.fromModule(file).uri}"),local("Arial")}`

/** The fonts of later screens are fetched after the first one, while there is a network. */
const fetchAll = late(async () => document.fonts)

export async function loadFonts(files: Record<string, number>) {
  const textContent = Object.entries(files).map(rule).join('')
  document.head.append(Object.assign(document.createElement('style'), { textContent }))
  fetchAll((fonts) => fonts.forEach((font) => void font.load().catch(() => {})))
}

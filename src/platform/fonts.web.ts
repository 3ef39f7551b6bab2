import { Asset } from 'expo-asset'
import { late } from './late'

const systemFonts = ['Roboto', 'Helvetica Neue', 'Arial'].map((name) => `local("${name}")`).join()

/**
 * Texts wait for their file, which the browser fetches when a screen first needs it. The system's font has the letters
 * that the file lacks, and all of them if none comes.
 */
const rules = ([family, file]: [string, number]) =>
  `@font-face{font-family:"${family}";src:${systemFonts}}
  @font-face{font-family:"${family}";font-display:block;src:url("${Asset.fromModule(file).uri}")}`

/** The fonts of later screens are fetched after the first one, while there is a network. */
const fetchAll = late(async () => document.fonts)

export async function loadFonts(files: Record<string, number>) {
  const textContent = Object.entries(files).map(rules).join('')
  document.head.append(Object.assign(document.createElement('style'), { textContent }))
  fetchAll(async (fonts) => {
    // One by one: whatever a screen asks for meanwhile goes first.
    for (const font of fonts) await font.load().catch(() => {})
  })
}

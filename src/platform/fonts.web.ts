import { Asset } from 'expo-asset'
import { loadAfterFirstScreen } from './firstScreen'

const systemFonts = ['Roboto', 'Helvetica Neue', 'Arial'].map((name) => `local("${name}")`).join()

/**
 * "block" hides a text until its font has loaded, which begins when a screen first needs it. The system's
 * fonts have the letters that the file lacks, and replace it if it can't be loaded.
 */
const rules = ([family, file]: [string, number]) =>
  `@font-face{font-family:"${family}";src:${systemFonts}}
  @font-face{font-family:"${family}";font-display:block;src:url("${Asset.fromModule(file).uri}")}`

/** Loads the fonts of later screens after the first screen, so that they are there without a network, too. */
const fetchAll = loadAfterFirstScreen(async () => document.fonts)

export async function loadFonts(files: Record<string, number>) {
  const textContent = Object.entries(files).map(rules).join('')
  document.head.append(Object.assign(document.createElement('style'), { textContent }))
  fetchAll(async (fonts) => {
    // One by one, so that they don't delay what a screen requests meanwhile.
    for (const font of fonts) await font.load().catch(() => {})
  })
}

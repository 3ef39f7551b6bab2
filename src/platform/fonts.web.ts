import { Asset } from 'expo-asset'

/** The browser fetches each file when a text first needs it, and shows the text in another font until then. */
export async function loadFonts(files: Record<string, number>) {
  const rules = Object.entries(files).map(
    ([family, file]) =>
      `@font-face{font-family:"${family}";font-display:swap;src:url("${Asset.fromModule(file).uri}")}`,
  )
  document.head.append(Object.assign(document.createElement('style'), { textContent: rules.join('') }))
}

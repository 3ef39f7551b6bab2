// Writes the app's fonts to src/asset/fonts with the letters that its languages and people's names need: the packages'
// files are four times as heavy. Run it after a change of these lists with `node scripts/fonts.mjs`.
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import subset from 'subset-font'

const root = join(import.meta.dirname, '..')
const target = join(root, 'src/asset/fonts')

const families = {
  poppins: {
    name: 'Poppins',
    cuts: ['400Regular', '400Regular_Italic', '500Medium', '600SemiBold', '700Bold', '800ExtraBold'],
  },
  'libre-franklin': {
    name: 'LibreFranklin',
    cuts: ['500Medium', '600SemiBold', '700Bold'],
  },
}

/** Latin letters with the accents of Europe, punctuation, currencies, ™, arrows and mathematical signs. */
const blocks = [
  [0x20, 0x17f],
  [0x218, 0x21b],
  [0x2b0, 0x36f],
  [0x2000, 0x206f],
  [0x20a0, 0x20bf],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2200, 0x22ff],
]
const letters = blocks
  .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, i) => first + i))
  .map((code) => String.fromCodePoint(code))
  .join('')

for (const [folder, { name, cuts }] of Object.entries(families)) {
  const source = join(root, 'node_modules/@expo-google-fonts', folder)
  copyFileSync(join(source, 'LICENSE_FONT'), join(target, `${name}.LICENSE`))
  for (const cut of cuts) {
    const file = `${name}_${cut}.ttf`
    const font = await subset(readFileSync(join(source, cut, file)), letters, { targetFormat: 'sfnt' })
    writeFileSync(join(target, file), font)
    console.log(`${file}  ${Math.round(font.length / 1024)} KB`)
  }
}

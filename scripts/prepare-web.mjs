/* Copies the packages' files that the web app loads by address, outside its bundle, to public/generated. */
import { copyFileSync, mkdirSync, statSync } from 'node:fs'
import { basename, join } from 'node:path'

const root = join(import.meta.dirname, '..')
const target = join(root, 'public/generated')
const files = [
  'leaflet/dist/leaflet.css',
  'pdfjs-dist/build/pdf.worker.min.mjs',
  'react-image-crop/dist/ReactCrop.css',
]

const isSame = (from, to) => {
  const [wanted, there] = [from, to].map((path) => statSync(path, { throwIfNoEntry: false }))
  return there?.size === wanted.size && there.mtimeMs >= wanted.mtimeMs
}

mkdirSync(target, { recursive: true })
for (const file of files) {
  const from = join(root, 'node_modules', file)
  const to = join(target, basename(file))
  if (!isSame(from, to)) copyFileSync(from, to)
}

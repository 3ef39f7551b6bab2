// Draws the app's pictures: `npm run artwork` for all, `npm run artwork -- banner surfing` for those whose name
// contains one of the words. A sheet with everything drawn, at the size at which it is shown, lies in node_modules/.cache.

import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import sharp from 'sharp'
import { svg } from './kit/core.mjs'

const root = join(import.meta.dirname, '..')
const sheetFile = process.env.ARTWORK_SHEET ?? join(root, 'node_modules/.cache/artwork/sheet.png')
const pixelsPerPoint = 3

const loadPictures = async () => {
  const files = (await readdir(join(import.meta.dirname, 'pictures')))
    .filter((name) => name.endsWith('.mjs'))
    .sort()
  const tables = await Promise.all(files.map((name) => import(`./pictures/${name}`)))
  return tables.flatMap((table) =>
    Object.entries(table.default).map(([name, [width, height, draw, options]]) => ({
      name,
      width,
      height,
      draw,
      ...options,
    })),
  )
}

/** `scale`: pixels a point; `colours`: size of the palette; `folder`: where the file goes; `isTight`: without margins. */
const render = async ({
  name,
  width,
  height,
  draw,
  scale = pixelsPerPoint,
  colours = 256,
  folder = 'src/asset/images',
  isTight = false,
}) => {
  const drawing = svg(width, height, draw).replace(
    '<svg ',
    `<svg width="${width * scale}" height="${height * scale}" `,
  )
  const full = sharp(Buffer.from(drawing))
  const image = isTight
    ? sharp(await full.trim().toBuffer()).resize(width * scale, height * scale, {
        fit: 'contain',
        background: '#0000',
      })
    : full
  const data = await (name.endsWith('.webp')
    ? image.webp({ quality: 82, effort: 6 })
    : image.png({ palette: true, colours, effort: 10, dither: 0.4 })
  ).toBuffer()
  const file = join(root, folder, name)
  await mkdir(dirname(file), { recursive: true })
  await writeFile(file, data)
  return { name, width, height, data, folder }
}

const label = (text, width) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="16"><text x="0" y="12" font-family="sans-serif" font-size="10" fill="#444">${text}</text></svg>`,
  )

const writeSheet = async (pictures) => {
  const sheetWidth = 1640
  const gap = 16
  const tiles = []
  let [x, y, rowHeight] = [gap, gap, 0]
  const shown = pictures.map((picture) => {
    const part = Math.min(1, 390 / picture.width)
    return { ...picture, width: Math.round(picture.width * part), height: Math.round(picture.height * part) }
  })
  for (const { name, width, height, data } of shown.sort((a, b) => b.height - a.height)) {
    const cell = Math.max(width, 110)
    if (x + cell > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + gap, 0]
    const input = await sharp(data).resize(width, height).toBuffer()
    const size = `${name} ${Math.ceil(data.length / 1024)}K`
    tiles.push({ input, left: x, top: y + 16 }, { input: label(size, cell + gap), left: x, top: y })
    x += cell + gap
    rowHeight = Math.max(rowHeight, height + 16)
  }
  await mkdir(dirname(sheetFile), { recursive: true })
  await sharp({
    create: { width: sheetWidth + gap, height: y + rowHeight + gap, channels: 3, background: '#C9D3DA' },
  })
    .composite(tiles)
    .png()
    .toFile(sheetFile)
}

const words = process.argv.slice(2)
const wanted = (await loadPictures()).filter(
  ({ name }) => !words.length || words.some((word) => name.includes(word)),
)
const done = await Promise.all(wanted.map(render))
await writeSheet(done)

const inApp = done.filter(({ folder }) => folder === 'src/asset/images')
const size = inApp.reduce((sum, { data }) => sum + data.length, 0)
console.log(
  `${done.length} pictures, those of the app ${Math.round(size / 1024)} KB together; sheet: ${sheetFile}`,
)

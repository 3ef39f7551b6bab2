// The app's icon and splash for both phones. Android cuts its icon to a shape, so the mark keeps to the middle.

import { at, box, path } from '../kit/core.mjs'
import { mark, wordmark } from '../kit/logo.mjs'
import { blue, white } from '../kit/palette.mjs'

const brand = { folder: 'src/asset/brand', scale: 1 }
const centred = (size, colours) => at({ x: 512 - 21 * size, y: 512 + 41 * size, size }, mark(colours))

export default {
  'icon.png': [1024, 1024, (w, h) => [path(box(0, 0, w, h), blue.main), centred(7.6)], brand],
  'adaptive-icon.png': [1024, 1024, () => centred(5.4), brand],
  'adaptive-icon-monochrome.png': [1024, 1024, () => centred(5.4, { accent: white, shade: white }), brand],
  'splash.png': [1024, 1024, () => at({ x: 512 - 163 * 2.2, y: 600, size: 2.2 }, wordmark()), brand],
  'favicon.png': [
    48,
    48,
    () => [path(box(0, 0, 48, 48, 11), blue.main), at({ x: 15.5, y: 40, size: 0.4 }, mark())],
    brand,
  ],
}

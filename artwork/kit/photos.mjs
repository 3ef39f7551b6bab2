// Photographs of the stand-in server. They are drawn in pixels, not in points.

import { at, box, path, times } from './core.mjs'
import { cloud, leaves, sky, sun } from './nature.mjs'
import { green } from './palette.mjs'

const file = { folder: 'sandbox/files', scale: 1 }

/** A scene, 900 by 600. Cards cut it to a square, so what matters stands in its middle 600. */
export const photo = (draw) => [900, 600, draw, file]

export const square = (draw) => [400, 400, draw, file]

/** One thing without a background, as large as possible: the app shows it only 24 points wide. */
export const sign = (...shapes) => {
  const [width, height, draw, options] = square(() => shapes)
  return [width, height, draw, { ...options, isTight: true }]
}

/** Shapes set along a row: `make(x, i)` from the first x to the last. */
export const row = (n, first, last, make) => times(n, (i) => make(first + ((last - first) * i) / (n - 1), i))

/** A sky down to `bottom`, and far land below it, with its sun at [x, y, radius] and clouds at [x, y, size]. */
export const open = (w, bottom, time = 'day', { sunAt, colour, halo, clouds = [] } = {}) => [
  path(box(0, bottom - 1, w, 600), '#8CB894'),
  sky(w, bottom, time),
  sunAt ? sun(...sunAt, { colour, halo }) : '',
  clouds.map(([x, y, size]) => at({ x, y, size }, cloud())),
]

/** The same thing at several spots: [x, y, size], and whether it looks the other way. */
export const many = (spots, thing) =>
  spots.map(([x, y, size, flip = false], i) => at({ x, y, size, flip }, thing(i)))

/** Leaves that frame the lower corners. */
export const corners = (w, h, { left = 2, right = 2 } = {}) => [
  left ? at({ x: 30, y: h + 26, size: left }, leaves()) : '',
  right
    ? at({ x: w - 30, y: h + 26, size: right }, leaves({ colours: [green.deep, green.dark, green.night] }))
    : '',
]

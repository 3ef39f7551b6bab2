// Photographs of the stand-in server. They are drawn in pixels, not in points.

import { times } from './core.mjs'

const file = { folder: 'sandbox/files', scale: 1 }

/** A scene, 900 by 600. Cards cut it to a square, so what matters stands in its middle 600. */
export const photo = (draw) => [900, 600, draw, file]

export const square = (draw) => [400, 400, draw, file]

/** Shapes set along a row: `make(x, i)` from the first x to the last. */
export const row = (n, first, last, make) => times(n, (i) => make(first + ((last - first) * i) / (n - 1), i))

// The round pictures of the notification list, shown 32 wide: one disc, one thing, nothing else.

import { at, lit, oval, within } from './core.mjs'
import { blue } from './palette.mjs'

/** A disc of 32 by 32 with one thing in its middle; `size` makes the thing fill about two thirds of it. */
export const badge = (shapes, { colour = blue.main, shade = blue.deep, size = 0.4, x = 0, y = 0 } = {}) => [
  lit(oval(16, 16, 16), colour, shade, 1.2),
  within(oval(16, 16, 16), at({ x: 16 + x, y: 16 + y, size }, shapes)),
]

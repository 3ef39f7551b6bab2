// Land: tea hills, bare slopes and grassy hills.

import { chance, line, path, points, ridge, soft, times, within } from './core.mjs'
import { green } from './palette.mjs'

/** A hill of tea under the ridge through the points: rows of round bushes that grow towards the foot. */
export const teaHill = (
  through,
  bottom,
  { colour = green.main, light = green.soft, shade = green.deep, size = 14, rows = 10 } = {},
) => {
  const way = points(through)
  const d = ridge(way, bottom)
  let y = size * 0.4
  return [
    path(d, shade),
    within(
      d,
      times(rows, (i) => {
        const thick = size * (1 + i * 0.16)
        const row = (lift) =>
          soft(
            way.map(([x, top]) => [x, top + y + lift]),
            { open: true },
          )
        const shapes = [
          line(row(thick * 0.2), colour, thick, 1, `0 ${Math.round(thick * 0.72)}`),
          line(row(-thick * 0.12), light, thick * 0.6, 1, `0 ${Math.round(thick * 0.72)}`),
        ]
        y += thick * 1.35
        return shapes
      }),
    ),
  ]
}

/** A mountain's crater ridge that ends in a jagged rim, for the foreground of high places. */
export const scree = (through, bottom, colour, shade, { n = 14, seed = 3 } = {}) => {
  const r = chance(seed)
  const way = points(through)
  const d = ridge(way, bottom)
  const [left, right] = [way[0][0], way.at(-1)[0]]
  return [
    path(d, colour),
    within(
      d,
      times(n, (i) => {
        const x = left + ((right - left) * (i + r(0.1, 0.9))) / n
        return path(
          `M${Math.round(x)} 0L${Math.round(x + r(16, 40))} ${bottom}H${Math.round(x - r(10, 40))}Z`,
          shade,
          0.35,
        )
      }),
    ),
  ]
}

/** A steep grassy hill, `half` to each side and `high`, its foot at 0 0. */
export const knoll = (half, high, { colour = green.soft, shade = green.main } = {}) => [
  path(
    `M${-half} 0C${-half * 0.6} ${-high * 0.1} ${-half * 0.3} ${-high} 0 ${-high}C${half * 0.26} ${-high} ${half * 0.5} ${-high * 0.2} ${half} 0Z`,
    colour,
  ),
  path(
    `M0 ${-high}C${half * 0.26} ${-high} ${half * 0.5} ${-high * 0.2} ${half} 0H${half * 0.2}C${half * 0.34} ${-high * 0.3} ${-half * 0.06} ${-high * 0.5} 0 ${-high}Z`,
    shade,
  ),
]

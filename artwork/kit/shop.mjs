// A small open shop with its keeper, for pictures about doing business.

import { at, box, lit, oval, path, times, within } from './core.mjs'
import { blue, brick, green, mist, red, sand, white, wood, yellow } from './palette.mjs'
import { coconut, plate, star } from './things.mjs'

const jar = (colour) => [
  path(box(-5, -13, 10, 13, 3), colour),
  path(box(-5, -7, 10, 4), white, 0.6),
  path(box(-4, -16, 8, 4, 1.5), wood.deep),
]

const shelf = (x, y, colours) => [
  colours.map((colour, i) => at({ x: x + 7 + i * 13, y }, jar(colour))),
  path(box(x, y, colours.length * 13 + 2, 3.5, 1.5), wood.main),
]

const awning = (w, [first, second, shade]) => {
  const n = 9
  const step = w / n
  return at({ x: -w / 2, y: -164 }, [
    path(box(0, 26, w, 12), '#3B2A2A', 0.12),
    times(n, (i) => {
      const top = (x) => 10 + x * ((w - 20) / w)
      return path(
        `M${top(i * step)} 0H${top((i + 1) * step)}L${(i + 1) * step} 24v5a${step / 2} ${step / 2} 0 0 1 ${-step} 0v-5Z`,
        i % 2 ? second : first,
      )
    }),
    path(`M4 0H${w - 4}L${w - 2} 5H2Z`, shade),
  ])
}

/**
 * An open shop, about 170 wide and 175 high, its foot at 0 0. `keeper` stands at 0 0 behind the counter,
 * `goods` on it at y -58.
 */
export const shop = ({
  keeper = '',
  goods = [
    at({ x: -58, y: -17, size: 0.72 }, coconut()),
    at({ x: 52, y: -9, size: 0.5 }, plate({ colour: blue.light, shade: blue.main })),
  ],
  stripes = [blue.main, white, blue.deep],
} = {}) => [
  path(box(-76, -150, 152, 150), sand.pale),
  path(box(38, -150, 38, 150), sand.main),
  shelf(-68, -100, [red.soft, yellow.main, green.main]),
  shelf(30, -100, [green.main, brick.main, yellow.main]),
  within(box(-76, -150, 152, 96), keeper),
  [-80, 73].map((x) => path(box(x, -150, 7, 150, 2), wood.deep)),
  at({ y: -58 }, goods),
  lit(box(-84, -52, 168, 52, 4), wood.light, wood.main, 5),
  times(5, (i) => path(box(-72 + i * 30, -38, 22, 30, 3), wood.main, 0.45)),
  lit(box(-90, -58, 180, 10, 4), sand.pale, sand.main, 2),
  awning(196, stripes),
  path(oval(0, -166, 17), white),
  path(oval(0, -166, 14), yellow.main),
  at({ y: -166 }, star({ size: 9, colour: white, shade: mist })),
]

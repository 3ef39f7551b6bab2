// Buildings, boats and what stands beside them. Their foot is at 0 0; place them with `at`.

import { at, box, line, lit, oval, path, polygon, times, within } from './core.mjs'
import { blue, brick, cream, green, red, sand, stone, white, wood, yellow } from './palette.mjs'

/** A split temple gate (candi bentar), about 130 wide and 130 high; `gap` is half the way between its halves. */
export const gate = ({ gap = 12, colour = brick.main, shade = brick.deep, trim = stone.light } = {}) => {
  const half = (near, far) => [
    path('M12 0V-128L20 -116L24 -104H30V-88H38V-70H47V-50H56V-28H64V0Z', near),
    path('M12 0V-128L17 -120V0Z', far),
    [
      [24, -104, 6],
      [30, -88, 8],
      [38, -70, 9],
      [47, -50, 9],
      [56, -28, 8],
    ].map(([x, y, w]) => path(box(x - 1, y - 2, w + 3, 4, 1.2), trim)),
    path(box(10, -10, 58, 10, 2), trim),
    path(box(24, -64, 10, 14, 5), far),
    path(box(30, -36, 14, 18, 7), far),
  ]
  return [at({ x: 12 - gap, flip: true }, half(colour, shade)), at({ x: gap - 12 }, half(shade, brick.dark))]
}

/** A tower of thatched roofs (meru), about 150 high. */
export const meru = ({ tiers = 5, roof = '#4B3A36', shade = '#372A29' } = {}) => [
  path(box(-24, -18, 48, 18, 2), brick.main),
  path(box(0, -18, 24, 18, 2), brick.deep),
  times(tiers, (i) => {
    const y = -18 - i * 23
    const w = 40 - i * 5.5
    return [
      path(box(-w * 0.4, y - 12, w * 0.8, 13), wood.light),
      path(polygon([-w, y - 9], [w, y - 9], [w * 0.42, y - 24], [-w * 0.42, y - 24]), roof),
      path(polygon([w * 0.1, y - 9], [w, y - 9], [w * 0.42, y - 24], [0, y - 24]), shade),
    ]
  }),
  path(polygon([-4, -18 - tiers * 23], [4, -18 - tiers * 23], [0, -34 - tiers * 23]), yellow.main),
]

/** A Javanese house with its stepped roof, about 150 wide and 90 high. */
export const joglo = ({
  roof = brick.main,
  shade = brick.deep,
  wall = sand.pale,
  wallShade = sand.main,
  window = wood.main,
} = {}) => [
  path(box(-56, -38, 112, 34), wall),
  path(box(8, -38, 48, 34), wallShade),
  path(box(-11, -30, 22, 26, 2), wood.deep),
  [-38, 26].map((x) => path(box(x, -28, 14, 13, 2), window)),
  [-62, -20, 16, 58].map((x) => path(box(x, -40, 5, 40), wood.main)),
  path(box(-70, -5, 140, 7, 2), stone.main),
  path('M-78 -36L-44 -58H44L78 -36Z', roof),
  path('M6 -36H78L44 -58H0Z', shade),
  path('M-46 -56L-22 -90Q0 -84 22 -90L46 -56Z', roof),
  path('M2 -56H46L22 -90Q12 -87 0 -87Z', shade),
]

/** An outrigger boat (jukung), about 130 wide; `sail` false leaves only the hull. */
export const jukung = ({ hull = white, trim = blue.main, sail = [yellow.main, red.main] } = {}) => [
  sail
    ? [
        line('M4 -10L-4 -104', wood.deep, 3),
        path('M-6 -106C26 -92 52 -58 58 -18C36 -22 14 -22 -26 -16C-24 -50 -18 -80 -6 -106Z', sail[0]),
        path('M58 -18C54 -44 42 -66 28 -82C18 -60 4 -36 -26 -16C14 -22 36 -22 58 -18Z', sail[1]),
      ]
    : '',
  line('M-34 -8L-44 8M30 -8L22 8', wood.light, 2.5),
  line('M-66 9Q-14 13 42 8', wood.light, 4),
  path('M-66 -18C-52 -12 48 -10 68 -24C64 -4 44 5 8 5C-34 5 -56 0 -66 -18Z', hull),
  path('M-66 -18C-52 -12 48 -10 68 -24C67 -18 65 -14 62 -11C40 -3 -46 -4 -61 -11Z', trim),
]

/** A market stall with a striped awning, about 120 wide and 110 high; `goods` lie on the counter at y -40. */
export const stall = ({ stripes = [red.main, cream], goods = '' } = {}) => [
  [-50, 46].map((x) => path(box(x, -96, 5, 96), wood.deep)),
  path(box(-46, -86, 92, 50), '#6B4630', 0.35),
  at({ y: -40 }, goods),
  lit(box(-56, -42, 112, 42, 3), wood.light, wood.main, 5),
  path(box(-56, -42, 112, 7, 3), sand.pale),
  path(box(-62, -112, 124, 16, 4), stripes[0]),
  times(7, (i) => path(`M${-62 + i * 17.7} -100h17.7v12a8.85 8.85 0 0 1 -17.7 0Z`, stripes[i % 2])),
]

/** A beach umbrella, about 110 wide and 110 high. */
export const parasol = ({ colours = [yellow.main, white, yellow.deep] } = {}) => [
  line('M0 0V-100', wood.light, 4),
  path(
    'M-56 -68C-50 -100 -24 -112 0 -112C24 -112 50 -100 56 -68C44 -76 32 -76 20 -68C8 -76 -8 -76 -20 -68C-32 -76 -44 -76 -56 -68Z',
    colours[0],
  ),
  path('M-20 -68C-18 -92 -10 -108 0 -112C10 -108 18 -92 20 -68C8 -76 -8 -76 -20 -68Z', colours[1]),
  path('M20 -68C18 -92 10 -108 0 -112C24 -112 50 -100 56 -68C44 -76 32 -76 20 -68Z', colours[2]),
]

/** A bell-shaped stupa, about 80 wide and 90 high. */
export const stupa = ({ colour = stone.main, shade = stone.deep } = {}) => {
  const bell = 'M-32 -12C-34 -40 -20 -60 0 -60C20 -60 34 -40 32 -12Z'
  return [
    lit(bell, colour, shade, 6),
    within(
      bell,
      times(3, (i) =>
        times(5, (j) =>
          path(
            polygon(
              [-28 + j * 14 + (i % 2) * 7, -14 - i * 14],
              [-23 + j * 14 + (i % 2) * 7, -20 - i * 14],
              [-28 + j * 14 + (i % 2) * 7, -26 - i * 14],
              [-33 + j * 14 + (i % 2) * 7, -20 - i * 14],
            ),
            stone.dark,
            0.7,
          ),
        ),
      ),
    ),
    path(box(-8, -68, 16, 10, 2), shade),
    path('M-5 -66L0 -92L5 -66Z', colour),
    lit(box(-40, -14, 80, 14, 4), stone.light, stone.main, 3),
  ]
}

/** City towers in a row, `w` wide, with light in their windows. */
export const towers = (
  w,
  {
    colour = '#3D5A94',
    shade = '#304A80',
    window = yellow.soft,
    heights = [70, 110, 86, 140, 96, 120, 64, 104],
  } = {},
) => {
  const step = w / heights.length
  return heights.map((h, i) => [
    path(box(i * step, -h, step * 0.94, h, 2), i % 2 ? shade : colour),
    times(Math.floor(h / 14) - 1, (row) =>
      times(3, (column) =>
        (row * 5 + column * 3 + i * 7) % 4
          ? path(
              box(i * step + step * (0.14 + column * 0.27), -h + 8 + row * 14, step * 0.14, 6, 1),
              window,
              0.85,
            )
          : '',
      ),
    ),
  ])
}

/** Bunting of small flags along a hanging line from 0 0 to `w` 0. */
export const bunting = (w, colours = [yellow.main, red.main, white, green.main, blue.light]) => [
  line(`M0 0Q${w / 2} ${w * 0.16} ${w} 0`, stone.dark, 1.2),
  times(Math.floor(w / 18), (i) => {
    const t = (i + 0.5) / Math.floor(w / 18)
    return at({ x: w * t, y: 2 * t * (1 - t) * w * 0.16 }, path('M-6 0H6L0 12Z', colours[i % colours.length]))
  }),
]

/** Contact shadow under whatever stands at 0 0. */
export const shadow = (rx, fade = 0.16, colour = '#2B3A4A') => path(oval(0, 0, rx, rx * 0.16), colour, fade)

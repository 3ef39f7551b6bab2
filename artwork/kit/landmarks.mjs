// Sights that people travel for: their foot at 0 0; place them with `at`.

import { at, box, line, lit, oval, path, soft, times } from './core.mjs'
import { bush } from './nature.mjs'
import { blue, brick, cream, green, ink, mist, red, sand, stone, white, wood, yellow } from './palette.mjs'
import { meru } from './places.mjs'

/** A temple on its rock in the sea, about 190 wide and 150 high. */
export const seaTemple = ({ rock = stone.deep, shade = stone.dark, leaf = green.deep, roofs } = {}) => [
  at({ x: 26, y: -62, size: 0.42 }, meru({ tiers: 3, ...roofs })),
  at({ x: -14, y: -64, size: 0.56 }, meru({ tiers: 5, ...roofs })),
  at({ x: -48, y: -56, size: 0.5 }, bush({ colour: leaf, shade: green.dark })),
  at({ x: 54, y: -54, size: 0.56 }, bush({ colour: leaf, shade: green.dark })),
  lit(
    soft('-96 0, -84 -16, -90 -34, -74 -58, -30 -66, 20 -65, 66 -58, 84 -40, 78 -20, 98 0', { tension: 0.8 }),
    rock,
    shade,
    8,
  ),
  path(soft('-74 -58, -30 -66, 20 -65, 66 -58, 50 -50, 10 -54, -40 -50'), leaf),
]

const bell = (x, y, size, colour, shade) =>
  at({ x, y, size }, [
    lit('M-12 0C-13 -14 -7 -20 0 -20C7 -20 13 -14 12 0Z', colour, shade, 3),
    path('M-2.5 -19L0 -32L2.5 -19Z', colour),
  ])

/** The stepped stone temple with its bells, about 420 wide and 190 high. */
export const candi = ({
  colour = stone.main,
  shade = stone.deep,
  light = stone.light,
  dark = stone.dark,
} = {}) => {
  const steps = [
    [210, 0, 24],
    [182, 24, 22],
    [152, 46, 20],
    [120, 66, 18],
    [86, 84, 16],
  ]
  return [
    at({ y: -96 }, [
      lit('M-38 0C-42 -38 -24 -58 0 -58C24 -58 42 -38 38 0Z', colour, shade, 8),
      path(box(-9, -70, 18, 14, 2), shade),
      path('M-6 -68L0 -100L6 -68Z', colour),
    ]),
    steps.toReversed().map(([half, low, tall]) => [
      times(Math.round(half / 22), (i) => {
        const n = Math.round(half / 22)
        return bell(
          -half + 14 + (i * (half * 2 - 28)) / (n - 1),
          -low - tall + 2,
          half / 260 + 0.3,
          colour,
          shade,
        )
      }),
      lit(box(-half, -low - tall, half * 2, tall, 2), colour, shade, 6),
      path(box(-half - 4, -low - tall, half * 2 + 8, 5, 2), light),
      times(Math.round(half / 18), (i) =>
        path(box(-half + 10 + i * 36, -low - tall + 9, 14, tall - 12, 5), shade, 0.7),
      ),
    ]),
    path('M-15 0L-8 -100H8L15 0Z', light),
    times(8, (i) => path(box(-15 + i * 0.9, -4 - i * 12, 30 - i * 1.8, 4), dark, 0.35)),
  ]
}

/** Jakarta's monument, a white needle with a golden flame, about 90 wide and 300 high. */
export const monument = ({ colour = white, shade = mist, flame = yellow.main } = {}) => [
  path('M-14 -40L-7 -250H7L14 -40Z', colour),
  path('M0 -40V-250H7L14 -40Z', shade),
  lit('M-20 -252H20L14 -264H-14Z', colour, shade, 3),
  lit(soft('0 -304, 10 -284, 12 -270, 0 -262, -12 -270, -8 -284'), flame, yellow.deep, 3),
  lit('M-46 -62H46L30 -36H-30Z', colour, shade, 6),
  lit('M-22 -38H22L34 0H-34Z', colour, shade, 6),
  path(box(-60, -6, 120, 8, 2), shade),
]

/** A Batak house with its saddle roof, about 190 wide and 190 high. */
export const batakHouse = ({ roof = '#8A4B38', shade = '#6C3730', wall = brick.dark } = {}) => [
  [-56, -30, 24, 50].map((x) => path(box(x, -34, 7, 34), wood.deep)),
  path('M-66 -34H66L72 -82H-72Z', wall),
  times(6, (i) => path(`M${-60 + i * 21} -74l10 9l10 -9v8l-10 9l-10 -9Z`, i % 2 ? white : yellow.main, 0.9)),
  path(box(-68, -42, 136, 8, 2), sand.main),
  path(box(-13, -66, 26, 26, 3), ink),
  lit(
    'M-112 -172C-70 -134 70 -134 112 -172C104 -134 92 -104 84 -78H-84C-92 -104 -104 -134 -112 -172Z',
    roof,
    shade,
    8,
  ),
  path('M-112 -172C-70 -134 70 -134 112 -172L110 -164C70 -124 -70 -124 -110 -164Z', sand.main),
  [-1, 1].map((side) => path(`M${side * 84} -78L${side * 108} -150L${side * 96} -78Z`, yellow.main, 0.85)),
]

/** A cable bridge, `w` long from 0 0, its two towers about `high` above the road. */
export const cableBridge = (
  w,
  { high = 150, colour = white, shade = mist, cable = '#E7F1F8', deck = '#5F7286' } = {},
) => {
  const towers = [w * 0.3, w * 0.7]
  return [
    times(9, (i) => path(box((w * (i + 0.5)) / 9 - 5, 0, 10, high * 0.4), shade)),
    towers.map((x) =>
      times(7, (i) => {
        const reach = (w * 0.19 * (i + 1)) / 7
        const top = -high + 8 + (6 - i) * high * 0.06
        return line(`M${x - reach} 0L${x} ${top}L${x + reach} 0`, cable, 1.8)
      }),
    ),
    towers.map((x) => [
      lit(`M${x - 14} ${high * 0.4}L${x - 7} ${-high}H${x + 7}L${x + 14} ${high * 0.4}Z`, colour, shade, 5),
      path(box(x - 10, -high * 0.55, 20, 6), red.main),
    ]),
    path(box(0, -4, w, 12, 2), deck),
    path(box(0, -6, w, 4, 2), colour),
  ]
}

/** Semarang's domed church, about 210 wide and 190 high. */
export const domeChurch = ({
  wall = cream,
  shade = sand.pale,
  dome = brick.main,
  domeShade = brick.deep,
} = {}) => [
  lit('M-46 -104C-48 -146 -24 -164 0 -164C24 -164 48 -146 46 -104Z', dome, domeShade, 8),
  [-24, 0, 24].map((x) => line(`M${x} -106Q${x * 0.9} -146 0 -162`, domeShade, 2)),
  lit(box(-9, -180, 18, 20, 3), wall, shade, 3),
  path('M-12 -178Q0 -194 12 -178Z', dome),
  lit(box(-54, -112, 108, 112), wall, shade, 7),
  path(box(-60, -114, 120, 8, 2), stone.light),
  [-1, 1].map((side) =>
    at({ x: side * 78 }, [
      lit(box(-18, -120, 36, 120), wall, shade, 5),
      path('M-20 -118C-20 -138 -10 -146 0 -154C10 -146 20 -138 20 -118Z', dome),
      path('M0 -118V-154C10 -146 20 -138 20 -118Z', domeShade),
      path(box(-6, -106, 12, 22, 6), blue.soft),
      path(box(-6, -66, 12, 26, 6), blue.soft),
    ]),
  ),
  path('M-40 -74L0 -98L40 -74Z', shade),
  [-30, -11, 8, 27].map((x) => path(box(x, -74, 6, 74), white)),
  path(box(-13, -44, 26, 44, 12), wood.deep),
  path(oval(0, -82, 6), blue.soft),
  path(box(-108, -6, 216, 8, 2), stone.light),
]

/** A mosque on stilts over the water, about 260 wide and 190 high. */
export const seaMosque = ({ wall = white, shade = mist, dome = blue.main, domeShade = blue.deep } = {}) => {
  const cupola = (x, y, r) =>
    at({ x, y }, [
      lit(
        `M${-r} 0C${-r * 1.2} ${-r * 0.9} ${-r * 0.4} ${-r * 1.1} 0 ${-r * 1.6}C${r * 0.4} ${-r * 1.1} ${r * 1.2} ${-r * 0.9} ${r} 0Z`,
        dome,
        domeShade,
        r * 0.14,
      ),
      line(`M0 ${-r * 1.6}v${-r * 0.35}`, yellow.main, 3),
    ])
  return [
    times(8, (i) => path(box(-112 + i * 30, -16, 9, 30), shade)),
    [-1, 1].map((side) => [
      lit(box(side * 116 - 9, -150, 18, 134), wall, shade, 4),
      path(box(side * 116 - 12, -118, 24, 6, 2), dome),
      cupola(side * 116, -150, 12),
    ]),
    lit(box(-96, -78, 192, 62), wall, shade, 8),
    times(7, (i) =>
      path(`M${-86 + i * 26} -22V-46Q${-78 + i * 26} -62 ${-70 + i * 26} -46V-22Z`, domeShade, 0.75),
    ),
    cupola(-66, -78, 18),
    cupola(66, -78, 18),
    lit(box(-38, -98, 76, 24), wall, shade, 5),
    cupola(0, -98, 40),
    path(box(-134, -20, 268, 9, 3), stone.light),
  ]
}

/** A limestone islet with its green crown, gnawed by the sea at its foot, about 130 wide and 95 high. */
export const islet = ({ colour = green.main, shade = green.deep, cliff = stone.light } = {}) => [
  path(oval(3, 3, 60, 7), '#0B6F94', 0.3),
  path('M-50 2C-50 -4 -54 -6 -56 -14H56C54 -6 50 -4 50 2Z', stone.deep),
  path(
    soft('-58 -8, -62 -26, -48 -60, -20 -80, 10 -88, 40 -70, 58 -34, 60 -8, 20 -4, -20 -4', { tension: 0.9 }),
    cliff,
  ),
  lit(
    soft(
      '-60 -22, -56 -50, -36 -76, -8 -92, 18 -90, 44 -72, 60 -40, 61 -20, 46 -14, 34 -24, 20 -16, 4 -28, -12 -16, -28 -26, -44 -14',
    ),
    colour,
    shade,
    9,
  ),
]

// Houses of the islands' villages: their foot at 0 0; place them with `at`.

import { at, box, line, lit, oval, path, times } from './core.mjs'
import { brick, cream, ink, red, sand, white, wood, yellow } from './palette.mjs'

const thatch = { main: '#B98652', deep: '#96683F' }

/** A hut over the water, about 130 wide and 130 high, on posts `deep` long. */
export const stiltHut = ({ deep = 40, wall = wood.light, shade = wood.main, roof = thatch } = {}) => [
  [-50, -18, 14, 44].map((x) => path(box(x, -deep, 6, deep + 14), wood.deep)),
  lit(box(-50, -deep - 46, 100, 46), wall, shade, 5),
  times(5, (i) => line(`M${-40 + i * 20} ${-deep - 44}v42`, shade, 2, 0.6)),
  path(box(-11, -deep - 36, 22, 36, 2), wood.dark),
  path(box(-64, -deep - 4, 128, 8, 2), wood.light),
  lit(`M-68 ${-deep - 42}L-26 ${-deep - 90}H26L68 ${-deep - 42}Z`, roof.main, roof.deep, 6),
]

/** A rice barn of Lombok under its high hood, about 120 wide and 150 high. */
export const riceBarn = ({ roof = thatch } = {}) => [
  [-38, 32].map((x) => path(box(x, -54, 7, 54), wood.deep)),
  path(box(-46, -58, 92, 9, 3), wood.main),
  path(box(-34, -92, 68, 34), wood.light),
  path(box(-8, -86, 16, 22, 3), wood.dark),
  lit(
    'M-62 -62C-58 -92 -52 -146 0 -152C52 -146 58 -92 62 -62C44 -74 36 -92 30 -104H-30C-36 -92 -44 -74 -62 -62Z',
    roof.main,
    roof.deep,
    8,
  ),
  path('M-30 -104H30L34 -92H-34Z', roof.deep),
]

/** A low house of Lombok, about 180 wide and 120 high. */
export const sasakHouse = ({ roof = thatch } = {}) => [
  lit(box(-66, -40, 132, 40), sand.pale, sand.main, 5),
  path(box(-12, -34, 24, 34, 2), wood.dark),
  lit('M-92 -30L-36 -118H36L92 -30Z', roof.main, roof.deep, 9),
  [0.3, 0.55, 0.8].map((t) => line(`M${-36 - 56 * t} ${-118 + 88 * t}H${36 + 56 * t}`, roof.deep, 2, 0.6)),
]

/** A cone house of Flores, about 230 wide and 230 high. */
export const coneHouse = ({ colour = '#9C8562', shade = '#7B674A' } = {}) => [
  lit('M-112 0C-96 -70 -44 -170 -10 -216Q0 -224 10 -216C44 -170 96 -70 112 0Z', colour, shade, 12),
  [0.25, 0.45, 0.65, 0.85].map((t) =>
    line(`M${-112 * t} ${-214 + 214 * t}Q0 ${-204 + 214 * t} ${112 * t} ${-214 + 214 * t}`, shade, 3, 0.6),
  ),
  path('M-20 2V-34Q0 -48 20 -34V2Z', wood.dark),
  line('M0 -220V-244M-8 -240H8', wood.deep, 5),
]

/** A house of Toraja under its ship of a roof, about 300 wide and 250 high. */
export const tongkonan = ({ roof = '#7A4A38', shade = '#5E3830' } = {}) => [
  [-66, -30, 22, 58].map((x) => path(box(x, -62, 9, 62), wood.deep)),
  lit(box(-78, -130, 156, 70), red.dark, '#5F1F28', 6),
  times(6, (i) => [
    path(box(-70 + i * 24, -124, 18, 26, 2), i % 2 ? yellow.main : ink),
    path(box(-70 + i * 24, -92, 18, 24, 2), i % 2 ? white : brick.main),
  ]),
  path(box(-88, -66, 176, 9, 3), sand.main),
  lit(
    'M-150 -244C-112 -186 -60 -170 0 -170C60 -170 112 -186 150 -244C146 -196 118 -138 92 -124H-92C-118 -138 -146 -196 -150 -244Z',
    roof,
    shade,
    10,
  ),
  line('M-146 -236C-112 -184 -60 -168 0 -168C60 -168 112 -184 146 -236', sand.main, 4, 0.8),
  [-1, 1].map((side) => path(`M${side * 92} -124L${side * 134} -206L${side * 104} -124Z`, brick.main)),
  path(box(-4, -134, 8, 134), wood.main),
  times(4, (i) => line(`M-22 ${-72 + i * 16}Q0 ${-54 + i * 16} 22 ${-72 + i * 16}`, cream, 5)),
]

/** A small house in a colour of its own, `wide` by `high` without its roof. */
export const townHouse = (wide, high, wall, shade, { roof = brick.main, windows = 2 } = {}) => [
  lit(box(-wide / 2, -high, wide, high), wall, shade, 5),
  path(
    `M${-wide / 2 - 7} ${-high}L${-wide / 2 + 10} ${-high - 24}H${wide / 2 - 10}L${wide / 2 + 7} ${-high}Z`,
    roof,
  ),
  times(windows, (i) => {
    const x = -wide / 2 + (wide * (i + 0.5)) / windows
    return [
      path(box(x - 9, -high + 14, 18, 22, 3), white),
      path(box(x - 6, -high + 17, 12, 16, 2), '#6F8FA6'),
    ]
  }),
  path(box(-8, -26, 16, 26, 3), wood.deep),
  path(oval(4, -13, 1.6), yellow.main),
]

/** A hanging lantern of red paper, 40 wide, from a cord at 0 0. */
export const redLantern = () => [
  line('M0 0V10', ink, 2),
  at({ y: 28 }, [
    lit(oval(0, 0, 20, 17), '#E8655A', red.main, 4),
    [-8, 0, 8].map((x) => line(`M${x * 0.7} -16Q${x * 1.6} 0 ${x * 0.7} 16`, red.deep, 1.6, 0.7)),
    path(box(-9, -19, 18, 5, 2), yellow.main),
    path(box(-9, 14, 18, 5, 2), yellow.main),
    line('M0 19v14', yellow.main, 3.5),
  ]),
]

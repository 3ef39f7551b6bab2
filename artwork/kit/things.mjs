// Things to hold, to float beside someone or to put on a badge. Their middle is at 0 0.

import { at, box, chance, line, lit, oval, path, polygon, soft, times, within } from './core.mjs'
import { blue, brick, cream, green, ink, red, sand, white, wood, yellow } from './palette.mjs'

const starry = (r, inner, n = 5) =>
  polygon(
    ...times(n * 2, (i) => {
      const a = (Math.PI * i) / n
      const d = i % 2 ? inner : r
      return [Math.round(Math.sin(a) * d * 100) / 100, Math.round(-Math.cos(a) * d * 100) / 100]
    }),
  )

/** Marks, about 24 wide, drawn in one colour. */
export const check = (colour = white, width = 6) => line('M-10 1L-3 8L10 -7', colour, width)
export const cross = (colour = white, width = 6) => line('M-8 -8L8 8M8 -8L-8 8', colour, width)
export const bang = (colour = white) => [line('M0 -10V2', colour, 6), path(oval(0, 11, 3.4), colour)]
export const star = ({ size = 14, colour = yellow.main, shade = yellow.deep } = {}) => [
  path(starry(size, size * 0.5), colour),
  within(starry(size, size * 0.5), path(box(0, -size, size, size * 2), shade, 0.55)),
]
export const heart = ({ colour = red.main, shade = red.deep } = {}) =>
  lit('M0 13C-22 -2 -15 -16 -6 -14Q-1 -13 0 -8Q1 -13 6 -14C15 -16 22 -2 0 13Z', colour, shade, 2)
/** A four-pointed glint. */
export const spark = (r = 8, colour = yellow.main) =>
  path(
    `M0 ${-r}Q${r * 0.14} ${-r * 0.14} ${r} 0Q${r * 0.14} ${r * 0.14} 0 ${r}Q${-r * 0.14} ${r * 0.14} ${-r} 0Q${-r * 0.14} ${-r * 0.14} 0 ${-r}Z`,
    colour,
  )

/** Paper scraps to the left and right of whoever celebrates in the middle of a field; `gap` keeps them away. */
export const confetti = (
  w,
  h,
  { n = 26, seed = 5, gap = 0.28, colours = [yellow.main, blue.light, red.soft, green.main, blue.main] } = {},
) => {
  const r = chance(seed)
  return times(n, (i) => {
    const a = (i % 2) * Math.PI + ((i + 1) / (n + 1) - 0.5) * 2.3 + r(-0.1, 0.1)
    const d = r(gap, 0.5)
    const shape = [box(-2.5, -4.5, 5, 9, 1), oval(0, 0, 2.8), 'M-6 0Q-3 -5 0 0T6 0L6 2.5Q3 6 0 2.5T-6 2.5Z'][
      i % 3
    ]
    return at(
      { x: w / 2 + Math.cos(a) * w * d, y: h / 2 + Math.sin(a) * h * d, turn: Math.round(r(0, 180)) },
      path(shape, colours[i % colours.length]),
    )
  })
}

/** An admission ticket, 84 by 46, with a mark on its stub side. */
export const ticket = ({
  colour = yellow.main,
  shade = yellow.deep,
  mark = star({ size: 10, colour: white, shade: cream }),
} = {}) => {
  const d =
    'M-42 -17a6 6 0 0 1 6 -6H36a6 6 0 0 1 6 6v9a8 8 0 0 0 0 16v9a6 6 0 0 1 -6 6H-36a-6 -6 0 0 1 -6 -6v-9a8 8 0 0 0 0 -16Z'
  return [
    lit(d, colour, shade, 3),
    times(5, (i) => path(oval(16, -15 + i * 7.5, 1.5), white, 0.9)),
    at({ x: -13 }, mark),
    [-8, 0, 8].map((y) => path(box(23, y - 1.5, 9, 3, 1.5), white, 0.8)),
  ]
}

/** A sheet with lines of writing, 56 by 72. */
export const paper = ({
  colour = white,
  shade = '#DCE8F0',
  ink: tone = blue.soft,
  head = blue.main,
  lines = 4,
} = {}) => [
  lit('M-28 -30a6 6 0 0 1 6 -6H14L28 -22V30a6 6 0 0 1 -6 6H-22a-6 -6 0 0 1 -6 -6Z', colour, shade, 3),
  path('M14 -36L28 -22H18a-4 -4 0 0 1 -4 -4Z', tone),
  path(box(-19, -25, 22, 6, 3), head),
  times(lines, (i) => path(box(-19, -12 + i * 10, i === lines - 1 ? 24 : 38, 4, 2), tone)),
]

/** A phone, 50 by 92; `screen` is drawn on its display, whose middle is 0 0. */
export const phone = ({ colour = '#2F4A66', glass = blue.mist, screen = '' } = {}) => [
  path(box(-25, -46, 50, 92, 9), colour),
  path(box(-21, -42, 42, 84, 6), glass),
  within(box(-21, -42, 42, 84, 6), screen),
  path(box(-7, -40, 14, 3, 1.5), colour),
]

/** A coin, 36 wide. */
export const coin = ({ colour = yellow.main, shade = yellow.deep } = {}) => [
  lit(oval(0, 0, 18), colour, shade, 2.5),
  path(oval(0, 0, 12.5), yellow.soft),
  path(starry(8, 4), colour),
]

/** A bank card, 76 by 50. */
export const card = ({ colour = blue.main, shade = blue.dark } = {}) => [
  lit(box(-38, -25, 76, 50, 7), colour, shade, 3),
  path(box(-38, -15, 76, 9), '#234'),
  path(box(-29, 4, 14, 10, 2), yellow.main),
  path(box(8, 8, 22, 4, 2), white, 0.8),
]

/** An envelope, 72 by 50. */
export const envelope = ({ colour = cream, shade = sand.pale, seal = red.main } = {}) => [
  lit(box(-36, -25, 72, 50, 6), colour, shade, 3),
  path('M-35 -21L0 8L35 -21Q34 -25 30 -25H-30Q-34 -25 -35 -21Z', sand.main),
  path(oval(0, 4, 7), seal),
]

/** A camera, 68 by 50. */
export const camera = ({ colour = blue.main, shade = blue.dark } = {}) => [
  path(box(-14, -30, 28, 14, 5), shade),
  lit(box(-34, -22, 68, 46, 9), colour, shade, 3),
  path(box(-34, -10, 68, 8), white, 0.25),
  path(oval(0, 2, 17), white),
  path(oval(0, 2, 13), ink),
  path(oval(0, 2, 7), blue.light),
  path(oval(-4, -3, 3.5), white),
  path(oval(25, -14, 3), yellow.main),
]

/** A round clock, 56 wide. */
export const clock = ({ colour = yellow.main, shade = yellow.deep } = {}) => [
  lit(oval(0, 0, 28), colour, shade, 3),
  path(oval(0, 0, 21), white),
  line('M0 -13V0L9 5', ink, 4),
  [0, 90, 180, 270].map((turn) => at({ turn }, path(box(-1.2, -19, 2.4, 4, 1), sand.deep))),
]

/** An hourglass, 44 by 68. */
export const hourglass = ({ frame = wood.main, glass = '#D9EFFA', grains = yellow.main } = {}) => {
  const bulb = 'M-16 -26H16C16 -12 4 -6 3 0C4 6 16 12 16 26H-16C-16 12 -4 6 -3 0C-4 -6 -16 -12 -16 -26Z'
  return [
    path(bulb, glass),
    within(bulb, [
      path('M-20 -13Q0 -18 20 -13V0H-20Z', grains),
      path('M-20 30V22Q-8 20 0 11Q8 20 20 22V30Z', grains),
      path(box(-1, 0, 2, 16), grains),
    ]),
    path('M-11 -22C-11 -14 -6 -10 -4 -6', 'none'),
    lit(box(-22, -34, 44, 9, 4), frame, wood.deep, 2),
    lit(box(-22, 25, 44, 9, 4), frame, wood.deep, 2),
  ]
}

/** A map pin, 36 by 50, its tip at 0 0. */
export const pin = ({ colour = red.main, shade = red.deep, eye = white } = {}) => [
  lit('M0 0C-4 -12 -18 -18 -18 -32A18 18 0 0 1 18 -32C18 -18 4 -12 0 0Z', colour, shade, 3),
  path(oval(0, -32, 7), eye),
]

/** A travelling case, 64 by 74. */
export const suitcase = ({ colour = yellow.main, shade = yellow.deep, strap = blue.main } = {}) => [
  line('M-11 -28V-38Q-11 -42 -7 -42H7Q11 -42 11 -38V-28', wood.deep, 4),
  lit(box(-32, -30, 64, 62, 10), colour, shade, 4),
  [-18, 11].map((x) => path(box(x, -30, 7, 62), strap)),
  [-20, 20].map((x) => path(box(x - 5, 31, 10, 5, 2.5), ink)),
]

/** A surfboard, 30 by 130. */
export const surfboard = ({ colour = white, stripe = red.main, shade = '#DCE8F0' } = {}) => {
  const d = 'M0 -66C14 -48 17 -14 15 14C14 38 9 56 0 64C-9 56 -14 38 -15 14C-17 -14 -14 -48 0 -66Z'
  return [
    lit(d, colour, shade, 3),
    within(d, [
      path(box(-20, 6, 40, 9), stripe),
      path(box(-20, 19, 40, 5), yellow.main),
      line('M0 -66V64', shade, 1.5),
    ]),
  ]
}

/** A young coconut with a straw, 44 wide. */
export const coconut = () => [
  line('M6 -18L16 -40L25 -43', red.soft, 3.5),
  lit(soft('0 -22, 18 -14, 23 4, 12 20, -12 20, -23 4, -18 -14'), green.main, green.deep, 5),
  path(oval(0, -17, 13, 5), cream),
  at(
    { x: -14, y: -18, size: 0.8 },
    times(5, (i) => at({ turn: i * 72 }, path('M0 0C-8 -3 -7 -12 1 -12C7 -11 6 -4 0 0Z', white))),
    path(oval(0, 0, 3), yellow.main),
  ),
]

/** A plate, 92 wide, seen from the side: `dish` nasi (rice with egg and prawn crackers), sate or tumpeng. */
export const plate = ({ dish = 'nasi', colour = white, shade = '#D5E4EE' } = {}) => {
  const dishes = {
    nasi: [
      path('M-30 0C-28 -22 -12 -28 2 -26C18 -26 30 -16 31 0Z', '#E0A04C'),
      times(12, (i) =>
        path(oval(-20 + ((i * 17) % 42), -6 - ((i * 7) % 14), 2, 1.3), i % 3 ? '#F5C77E' : red.main),
      ),
      at(
        { x: 5, y: -23 },
        path(soft('-18 2, -10 -6, 4 -7, 17 -2, 15 6, -4 7'), white),
        path(oval(0, -1, 6.5, 5), yellow.main),
      ),
      at({ x: 28, y: -14, turn: 16 }, path(soft('-9 8, -12 -8, 0 -18, 11 -8, 8 9'), sand.pale)),
      [0, 7, 14].map((x) => path(oval(-32 + x, -3, 5, 4), green.main)),
    ],
    sate: [-20, -4, 12].map((x, i) =>
      at(
        { x, y: -8 - i, turn: 62 },
        line('M0 24V-30', sand.deep, 2),
        [-18, -7, 4].map((y) => lit(box(-6, y, 12, 10, 4), '#A8582F', '#7E3D24', 2)),
      ),
    ),
    tumpeng: [
      path('M-20 0C-14 -14 -4 -40 0 -50C4 -40 14 -14 20 0Z', yellow.main),
      path('M2 0L0 -50C4 -40 14 -14 20 0Z', yellow.deep),
      path('M-5 -36L0 -50L5 -36Q0 -33 -5 -36Z', green.main),
      [
        [-30, green.main],
        [-22, red.main],
        [24, brick.main],
        [31, green.deep],
      ].map(([x, c]) => path(oval(x, -4, 7, 6), c)),
    ],
  }
  return [
    dishes[dish],
    path('M-46 -2H46C42 12 24 16 0 16C-24 16 -42 12 -46 -2Z', colour),
    path('M8 16C28 15 43 10 46 -2H34C30 8 22 13 8 16Z', shade),
    path(box(-47, -4, 94, 5, 2.5), shade),
  ]
}

/** A speech bubble, 70 by 50, its tail at the lower left. */
export const bubble = ({ colour = white, dots = blue.main } = {}) => [
  path(
    'M-25 -25H25a10 10 0 0 1 10 10V9a10 10 0 0 1 -10 10H-10L-24 30V19H-25a-10 -10 0 0 1 -10 -10V-15a10 10 0 0 1 10 -10Z',
    colour,
  ),
  dots ? [-14, 0, 14].map((x) => path(oval(x, -3, 4), dots)) : '',
]

/** A raised thumb, about 56 wide and 60 high. */
export const thumb = ({ colour = '#F3C39C', shade = '#E0A57C', cuff = white } = {}) => [
  lit(
    'M-14 -2C-4 -8 0 -18 1 -28C2 -36 14 -35 14 -24C14 -17 12 -12 11 -8H24C31 -8 31 1 26 2C31 4 29 12 24 12C28 14 26 21 21 21C24 24 21 29 16 29H0C-6 29 -9 27 -14 25Z',
    colour,
    shade,
    2.5,
  ),
  line('M14 2H23M13 12H21M12 21H18', shade, 2),
  path(box(-28, -6, 15, 36, 4), cuff),
]

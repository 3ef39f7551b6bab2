// Food, drink and what they are made with. Everything stands on 0 0 unless said otherwise.

import { at, box, line, lit, oval, path, soft, times, within } from './core.mjs'
import { brick, cream, green, ink, mist, red, sand, stone, white, wood, yellow } from './palette.mjs'

/** A cup on its saucer, seen a little from above, about 110 wide. */
export const cup = ({ colour = white, shade = mist, drink = '#6B3F26', foam = '' } = {}) => [
  path(oval(0, 0, 58, 12), shade),
  path(oval(-2, -3, 56, 11), colour),
  line('M36 -44Q62 -44 58 -26Q54 -14 32 -16', shade, 8),
  lit('M-42 -54C-42 -20 -26 -4 0 -4C26 -4 42 -20 42 -54Z', colour, shade, 7),
  path(oval(0, -54, 42, 11), colour),
  path(oval(0, -53, 35, 8), drink),
  foam ? path(soft('0 -58, 12 -57, 10 -51, 0 -47, -10 -51, -12 -57'), foam) : '',
]

/** A coffee dripper on its glass jug, about 110 wide and 190 high. */
export const dripper = () => [
  path('M-42 0C-60 -20 -52 -60 -30 -78H30C52 -60 60 -20 42 0Z', '#DDEFF7'),
  within(
    'M-42 0C-60 -20 -52 -60 -30 -78H30C52 -60 60 -20 42 0Z',
    path(box(-60, -38, 120, 40), '#7A4A2C'),
    path(box(14, -38, 60, 40), '#633A22'),
  ),
  line('M-38 -52Q-46 -30 -36 -12', white, 5, 0.7),
  path(box(-36, -88, 72, 12, 5), stone.light),
  lit('M-56 -150H56L20 -90H-20Z', white, mist, 7),
  path(box(-62, -156, 124, 11, 5), white),
  path('M-48 -160Q0 -176 48 -160L44 -154H-44Z', sand.pale),
  line('M56 -140Q78 -136 66 -118L46 -112', mist, 7),
]

/** A kettle with a swan's neck that pours to the left, about 170 wide, its spout at 0 0. */
export const kettle = ({ colour = '#48606F', shade = '#33485A' } = {}) => [
  line('M4 2C20 -10 30 -16 36 10C42 40 54 56 76 56', shade, 9),
  line('M120 -14Q172 -20 164 26Q158 62 136 62', ink, 10),
  lit('M72 74L80 -10H132L142 74Q142 80 134 80H80Q72 80 72 74Z', colour, shade, 8),
  path(box(76, -20, 60, 12, 5), shade),
  path(oval(106, -24, 7), ink),
]

/** Coffee beans in a heap, about 120 wide. */
export const beans = () =>
  [
    [-44, -8, 20],
    [-18, -9, -30],
    [10, -8, 40],
    [38, -8, -10],
    [-32, -24, -50],
    [-4, -25, 10],
    [24, -24, 60],
    [-14, -40, 30],
    [10, -40, -40],
  ].map(([x, y, turn]) =>
    at(
      { x, y, turn },
      lit(oval(0, 0, 14, 10), '#7A4A2C', '#5C341E', 2.5),
      line('M-9 1Q0 -5 9 1', '#4A2917', 2.5),
    ),
  )

/** A stone mortar with its pestle and red paste, about 130 wide. */
export const mortar = () => [
  line('M14 -46L62 -92', stone.dark, 17),
  lit('M-60 -44C-56 -8 -34 0 0 0C34 0 56 -8 60 -44Z', '#8C8683', '#6E6967', 8),
  path(oval(0, -44, 60, 13), '#7A7572'),
  path(oval(0, -43, 48, 9), red.main),
  path(oval(-8, -45, 26, 5), red.soft),
  line('M14 -46L40 -72', stone.dark, 17),
]

/** A wok over its flame, about 200 wide; `food` lies in it, its middle at 0 -60. */
export const wok = ({ food = '' } = {}) => [
  lit(box(-60, -18, 120, 18, 5), stone.dark, '#5A4C42', 4),
  [-36, -12, 12, 36].map((x) =>
    path(
      soft([
        [x, -40],
        [x + 8, -26],
        [x + 5, -16],
        [x - 5, -16],
        [x - 8, -26],
      ]),
      yellow.main,
    ),
  ),
  food,
  lit('M-90 -62C-70 -30 -34 -24 0 -24C34 -24 70 -30 90 -62Z', '#48505C', '#343B46', 7),
  line('M88 -60L148 -84', wood.deep, 11),
]

/** Long red chillies, about 80 wide. */
export const chillies = () =>
  [
    [0, 0, red.main, red.deep],
    [14, -12, red.soft, red.main],
  ].map(([x, y, colour, shade]) =>
    at(
      { x, y },
      path('M-40 -6C-14 -20 22 -16 40 0C16 4 -18 6 -40 -6Z', shade),
      path('M-40 -6C-14 -20 22 -16 40 0C16 -4 -14 -6 -40 -6Z', colour),
      line('M-40 -6L-52 -12', green.deep, 5),
    ),
  )

/** A root of ginger or turmeric, about 100 wide. */
export const root = ({ colour = sand.main, shade = sand.deep, cut = '#FFE08A' } = {}) => [
  lit(
    soft('-46 -8, -34 -30, -14 -26, -4 -44, 12 -42, 14 -26, 36 -32, 50 -16, 40 -2, 10 0, -20 2'),
    colour,
    shade,
    5,
  ),
  path(oval(46, -16, 8, 11), cut),
  line('M-26 -14q6 -6 12 0M4 -26q6 -4 10 0', shade, 2.5),
]

/** Half a lime, about 44 wide. */
export const lime = () => [
  path(oval(0, -20, 21), green.deep),
  path(oval(-1, -21, 18), green.pale),
  times(6, (i) => at({ x: -1, y: -21, turn: i * 60 }, path('M0 -2L-6 -15Q0 -18 6 -15Z', green.soft))),
]

/** A heap of greens: leaves of morning glory, about 110 wide. */
export const greens = () =>
  [-60, -34, -10, 14, 38, 62].map((turn, i) =>
    at(
      { x: turn * 0.4, turn, size: 0.7 },
      path('M0 0C-18 -20 -16 -54 0 -76C16 -54 18 -20 0 0Z', i % 2 ? green.main : green.deep),
      line('M0 0V-62', green.pale, 2),
    ),
  )

/** Skewers on a charcoal grill, about 240 wide and 110 high. */
export const grill = () => [
  [-84, 76].map((x) => path(box(x, -40, 9, 40), stone.dark)),
  lit('M-116 -66H116L104 -32H-104Z', '#5A4C4A', '#43383A', 6),
  times(9, (i) => path(oval(-92 + i * 23, -60, 12, 7), i % 2 ? '#F08A3C' : red.main)),
  times(7, (i) =>
    at(
      { x: -84 + i * 28, y: -72, turn: 12 },
      line('M0 20V-40', sand.deep, 4),
      [6, -8, -22].map((y) => lit(box(-8, y - 7, 16, 13, 5), '#A8582F', '#7E3D24', 3)),
    ),
  ),
]

/** A tall glass with a straw; `drink` colours it. */
export const glass = ({ drink = '#F2A65A', shade = '#DD8A3E', tall = 90 } = {}) => [
  line(`M4 -20L20 ${-tall - 34}`, red.main, 6),
  path(`M-28 ${-tall}H28L21 0H-21Z`, '#EAF5FA'),
  within(`M-28 ${-tall}H28L21 0H-21Z`, lit(box(-30, -tall + 16, 60, tall), drink, shade, 6)),
  line(`M-17 ${-tall + 22}L-13 -12`, white, 4, 0.5),
]

/** A cook's hat, drawn around a head whose middle is 0 0. */
export const toque = () => [
  lit(soft('-34 -40, -48 -70, -26 -92, 0 -84, 26 -92, 48 -70, 34 -40', { tension: 0.9 }), white, mist, 5),
  lit(box(-35, -48, 70, 24, 6), cream, mist, 4),
]

/** An apron over a figure of the kit, who stands on 0 0. */
export const apron = ({ colour = white, shade = mist } = {}) => [
  line('M-11 -146L-14 -122M11 -146L14 -122', shade, 4),
  lit('M-15 -124H15L19 -96C25 -74 25 -52 23 -36H-23C-25 -52 -25 -74 -19 -96Z', colour, shade, 4),
  path(box(-9, -84, 18, 13, 3), brick.light, 0.6),
]

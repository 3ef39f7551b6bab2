// Rooms in which people learn and make things, and what stands in them.

import { at, blend, box, glow, line, lit, oval, path, times, within } from './core.mjs'
import { blue, ink, sand, stone, white, wood, yellow } from './palette.mjs'

/** A wall with its floor from `floor` down, lit from the upper left. */
export const room = (
  w,
  h,
  { wall = [sand.pale, sand.main], ground = [wood.light, wood.main], floor = 460 } = {},
) => [
  path(box(0, 0, w, floor), blend(wall, 60)),
  path(box(0, floor, w, h - floor), ground[0]),
  path(box(0, floor, w, 10), ground[1]),
]

/** A window `w` by `h` whose upper left corner is 0 0; `view` is drawn in it, the same size. */
export const window = (w, h, { frame = wood.main, round = 8, view = '' } = {}) => [
  path(box(-12, -12, w + 24, h + 24, round + 6), frame),
  within(box(0, 0, w, h, round), view),
  path(box(w / 2 - 3, 0, 6, h), frame),
  path(box(-20, h + 8, w + 40, 14, 4), wood.light),
]

/** A table top from `left` to `right` at `top`, its front down to `bottom`. */
export const table = (
  left,
  right,
  top,
  bottom,
  { colour = wood.light, shade = wood.main, edge = sand.main } = {},
) => [
  path(box(left, top, right - left, bottom - top), shade),
  path(box(left, top, right - left, 34), colour),
  path(box(left, top + 34, right - left, 9), '#3B2A2A', 0.14),
  path(box(left, top, right - left, 7), edge),
]

/** A board on the wall, `w` long, its top at 0 0; things stand on it. */
export const board = (w, colour = wood.main, shade = wood.deep) => [
  path(box(0, 0, w, 10, 3), colour),
  [w * 0.15, w * 0.85].map((x) => path(`M${x - 5} 10h10v18Z`, shade)),
]

/** A lamp that hangs `drop` below 0 0, its shade woven or plain. */
export const lamp = ({
  drop = 80,
  colour = yellow.main,
  shade = yellow.deep,
  woven = false,
  size = 1,
} = {}) => [
  line(`M0 0V${drop}`, stone.dark, 2.5),
  at({ y: drop, size }, [
    glow(0, 40, 110, yellow.soft, 0.5),
    path(oval(0, 38, 12), '#FFF3CF'),
    lit('M-10 0H10C34 6 46 22 50 40H-50C-46 22 -34 6 -10 0Z', colour, shade, 6),
    woven ? times(7, (i) => line(`M${-8 + i * 2.6} 2L${-42 + i * 14} 38`, shade, 2)) : '',
  ]),
]

/** An open laptop, 320 wide and 230 high, its foot at 0 0; `screen` is drawn on 280 by 170 whose middle is 0 0. */
export const laptop = ({ screen = '', colour = '#C9D6E0', shade = '#A9BAC8' } = {}) => [
  path(box(-154, -206, 308, 196, 14), '#2F4A66'),
  at({ y: -108 }, within(box(-142, -86, 284, 172, 6), screen)),
  path(oval(0, -200, 2.5), stone.light),
  lit('M-154 -14H154L184 -2Q186 8 176 8H-176Q-186 8 -184 -2Z', colour, shade, 4),
  path('M-30 -8H30L34 -2H-34Z', shade),
]

/** A tablet on its stand, 290 wide and 220 high; `screen` as with `laptop`. */
export const tablet = ({ screen = '' } = {}) => [
  path('M40 -60L96 0H60L10 -40Z', stone.dark),
  lit(box(-152, -210, 304, 206, 18), ink, '#2A2225', 4),
  at({ y: -107 }, within(box(-140, -86, 280, 172, 8), screen)),
  path(box(-24, -14, 48, 4, 2), stone.dark),
]

/** Marks of a live lesson, drawn over a screen: a red dot, its viewers and a bar. */
export const live = () => [
  path(box(-132, -76, 50, 20, 10), '#C34E46'),
  path(oval(-120, -66, 4), white),
  path(box(-112, -68, 22, 4, 2), white),
  path(box(-132, 66, 264, 6, 3), white, 0.5),
  path(box(-132, 66, 120, 6, 3), white),
  path(oval(-12, 69, 7), white),
]

/** A small picture of another pupil in the corner of a screen. */
export const pupil = (x, y, who, ground = blue.pale) =>
  at({ x, y }, [
    path(box(-27, -22, 54, 44, 7), white),
    within(box(-24, -19, 48, 38, 5), path(box(-24, -19, 48, 38), ground), at({ y: 4, size: 0.26 }, who)),
  ])

/** Steam that rises from 0 0. */
export const steam = ({ size = 1, colour = white } = {}) =>
  [-12, 4, 18].map((x, i) =>
    line(
      `M${x * size} 0C${(x - 12) * size} ${-18 * size} ${(x + 12) * size} ${-30 * size} ${x * size} ${(-50 - (i % 2) * 12) * size}`,
      colour,
      5 * size,
      0.6,
    ),
  )

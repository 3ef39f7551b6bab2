// Animals of the islands. They stand on 0 0 and look to the right.

import { at, line, lit, oval, path, soft, times, within } from './core.mjs'
import { brick, ink } from './palette.mjs'

/** A komodo dragon, about 330 wide and 100 high. */
export const komodo = ({ colour = '#8A8468', shade = '#6C6750', belly = '#B5AC88' } = {}) => {
  const body =
    'M-176 -6C-140 -14 -112 -34 -84 -50C-50 -70 10 -72 44 -62C62 -70 80 -88 104 -94C124 -98 146 -92 152 -82C154 -74 146 -68 132 -66C112 -62 100 -48 84 -34C60 -16 -30 -14 -64 -20C-100 -18 -140 -2 -176 -6Z'
  const leg = (x, bend, tone) => [
    line(`M${x} -40Q${x + bend} -22 ${x + bend * 0.4} -4`, tone, 17),
    path(
      soft([
        [x + bend * 0.4 - 10, -8],
        [x + bend * 0.4 + 8, -10],
        [x + bend * 0.4 + 24, 0],
        [x + bend * 0.4 - 8, 3],
      ]),
      tone,
    ),
  ]
  return [
    leg(-48, 26, shade),
    leg(62, 24, shade),
    lit(body, colour, shade, 6),
    within(body, [
      path('M-100 -10C-40 -34 40 -28 90 -44L84 0H-100Z', belly, 0.55),
      times(16, (i) => path(oval(-74 + i * 11, -48 + Math.abs(i - 7) * 0.9 + (i % 3) * 7, 2.6), shade, 0.8)),
    ]),
    leg(-66, -22, colour),
    leg(42, -20, colour),
    path(oval(126, -84, 3.4), ink),
    line('M120 -70Q138 -70 150 -78', shade, 2.4),
    line('M150 -76L172 -72M163 -74L174 -78', brick.main, 2.6),
  ]
}

/** A young orangutan that sits and holds on to something above its right shoulder, about 190 wide and 230 high. */
export const orangutan = ({
  colour = '#C8622F',
  shade = '#A34A24',
  face = '#8C6A5A',
  muzzle = '#B08E7A',
} = {}) => [
  line('M34 -112C92 -130 96 -190 78 -236', shade, 27),
  lit(soft('0 -150, 46 -126, 62 -70, 50 -16, 0 0, -50 -16, -62 -70, -46 -126'), colour, shade, 9),
  path(soft('0 -104, 26 -80, 28 -40, 0 -20, -28 -40, -26 -80'), '#D98A55', 0.7),
  [-1, 1].map((side) => [
    line(`M${side * 30} -22Q${side * 66} -40 ${side * 58} -4`, side < 0 ? colour : shade, 25),
    path(oval(side * 58, -2, 17, 10), face),
  ]),
  line('M-40 -118C-82 -96 -84 -58 -50 -44', colour, 26),
  path(oval(-46, -42, 13, 11), face),
  at(
    { x: 78, y: -238 },
    path(oval(0, 0, 13, 14), face),
    [-7, 0, 7].map((x) => line(`M${x} -4v-12`, face, 7)),
  ),
  at({ y: -166 }, [
    lit(soft('0 -56, 36 -46, 52 -10, 36 34, 0 46, -36 34, -52 -10, -36 -46'), colour, shade, 7),
    path(soft('0 -28, 22 -36, 38 -16, 32 14, 20 32, 0 38, -20 32, -32 14, -38 -16, -22 -36'), face),
    path(soft('0 -2, 22 6, 24 24, 0 36, -24 24, -22 6'), muzzle),
    [-1, 1].map((side) => [
      path(oval(side * 15, -12, 6, 6.6), ink),
      path(oval(side * 15 - 2, -14, 2), '#FFFFFF'),
      path(oval(side * 4, 9, 1.8, 2.6), ink),
    ]),
    line('M-11 20Q0 28 11 20', ink, 3),
    path(soft('-20 -50, -4 -72, 6 -54, 18 -66, 20 -46'), colour),
  ]),
]

/** A hornbill that sits on 0 0, about 130 wide and 100 high. */
export const hornbill = ({ colour = '#3A3033', shade = '#2A2225' } = {}) => [
  path(soft('-30 -30, -78 8, -70 18, -16 -8'), '#FFFFFF'),
  lit(soft('-34 -34, -16 -58, 18 -66, 32 -48, 18 -14, -14 -4'), colour, shade, 4),
  lit(oval(24, -70, 19, 18), '#F2CE97', '#DDB077', 3),
  path('M38 -78C58 -84 84 -74 92 -54C76 -60 56 -60 40 -58Z', '#FFB600'),
  path('M28 -88C38 -102 58 -102 66 -86C54 -84 44 -82 38 -78Z', '#C34E46'),
  path(oval(28, -74, 3), ink),
  line('M-4 -6v7M8 -8v8', '#6E5E52', 4),
]

/** A bee, about 30 wide. */
export const bee = () => [
  [-1, 1].map((side) => at({ turn: side * 28 - 8 }, path(oval(0, -11, 5, 9), '#FFFFFF', 0.85))),
  path(oval(0, 0, 11, 8), '#FFB600'),
  line('M-3 -7V7M4 -6V6', ink, 3),
  path(oval(9, -1, 4.5, 5), ink),
]

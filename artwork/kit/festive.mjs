// Decoration for evenings and feasts: lights, lanterns, kites.

import { at, box, glow, line, lit, oval, path, soft, times } from './core.mjs'
import { ink, red, stone, white, wood, yellow } from './palette.mjs'

/** A string of light bulbs that hangs from 0 0 to `w` `drop`. */
export const bulbs = (
  w,
  { drop = 0, sag = w * 0.14, n = Math.round(w / 16), size = 1, wire = stone.dark } = {},
) => [
  line(`M0 0Q${w / 2} ${drop / 2 + sag * 2} ${w} ${drop}`, wire, 1.2 * size),
  times(n, (i) => {
    const t = (i + 0.5) / n
    const [x, y] = [w * t, 2 * t * (1 - t) * (drop / 2 + sag * 2) + t * t * drop]
    return [
      glow(x, y + 3 * size, 10 * size, yellow.soft, 0.5),
      path(oval(x, y + 3 * size, 2.6 * size, 3.2 * size), '#FFEBB0'),
    ]
  }),
]

/** A paper lantern that floats in the air, lit from within, about 30 wide and 42 high, its middle at 0 0. */
export const lantern = ({ colour = '#FFC766', shade = '#F29A4A', flame = '#FFF3CF' } = {}) => [
  glow(0, 2, 44, '#FFC766', 0.45),
  lit('M-13 -19Q0 -25 13 -19L15 12Q12 18 0 18Q-12 18 -15 12Z', colour, shade, 3),
  path(oval(0, 10, 8, 6), flame),
  path('M-11 15Q0 20 11 15L9 20Q0 23 -9 20Z', '#B9662C'),
]

const mendungOutline =
  'M-100 20C-114 -6 -86 -24 -64 -12C-70 -44 -22 -54 -10 -28C2 -60 54 -48 50 -16C74 -28 108 -6 94 20C86 38 60 34 50 22C36 40 8 38 -2 24C-16 40 -48 38 -58 24C-70 36 -92 36 -100 20Z'

/** A cloud as Cirebon's batik draws it: rings from the outer colour to the inner one, about 200 wide. */
export const mendung = (colours) =>
  colours.map((colour, i) => at({ y: i * 1.5, size: 1 - i * 0.19 }, path(mendungOutline, colour)))

/** A present, 64 wide and 60 high, standing on 0 0. */
export const gift = ({
  colour = yellow.main,
  shade = yellow.deep,
  ribbon = red.main,
  bow = red.deep,
} = {}) => [
  lit(box(-28, -40, 56, 40, 4), colour, shade, 4),
  path(box(-6, -40, 12, 40), ribbon),
  lit(box(-32, -50, 64, 14, 4), colour, shade, 3),
  path(box(-6, -50, 12, 14), bow),
  path('M0 -50C-8 -70 -28 -68 -24 -56Q-20 -48 0 -50ZM0 -50C8 -70 28 -68 24 -56Q20 -48 0 -50Z', ribbon),
  path(oval(0, -51, 6, 5), bow),
]

const tail = (colour, shade, long) => [
  line(`M0 0C-14 ${long * 0.3} 16 ${long * 0.6} 0 ${long}`, shade, 9),
  line(`M0 0C-14 ${long * 0.3} 16 ${long * 0.6} 0 ${long}`, colour, 4),
]

/** Kites of the Balinese wind season, flying up from 0 0: bebean (a fish with a forked tail) or layangan (a diamond). */
export const kite = ({ kind = 'bebean', colours = [red.main, white, ink], long = 120 } = {}) => {
  const [first, second, third] = colours
  if (kind === 'layangan')
    return [
      at({ y: 46 }, tail(second, first, long * 0.7)),
      path('M0 -52L-34 -6L0 48Z', first),
      path('M0 -52L34 -6L0 48Z', second),
      path('M-34 -6L0 48L34 -6Z', third, 0.9),
      line('M0 -52V48M-34 -6H34', wood.deep, 1.6),
    ]
  return [
    path('M-10 38L-44 96Q-16 78 0 56Q16 78 44 96L10 38Z', first),
    path('M0 56Q16 78 44 96L10 38Z', third, 0.35),
    path('M-96 -34C-60 -50 60 -50 96 -34C84 -8 44 6 0 6C-44 6 -84 -8 -96 -34Z', first),
    path('M-74 -41C-50 -46 50 -46 74 -41C62 -22 34 -12 0 -12C-34 -12 -62 -22 -74 -41Z', second),
    path('M-48 -45C-30 -47 30 -47 48 -45C40 -32 22 -26 0 -26C-22 -26 -40 -32 -48 -45Z', third),
    lit(soft('0 -78, 15 -56, 14 -10, 10 44, 0 58, -10 44, -14 -10, -15 -56'), second, '#DCE8F0', 4),
    [-1, 1].map((side) => path(oval(side * 6, -56, 3), ink)),
    path(box(-12, -34, 24, 8), first),
  ]
}

// Machines from museums and fairs. Everything stands on 0 0 and looks to the left.

import { at, box, line, lit, oval, path, times } from './core.mjs'
import { blue, cream, green, ink, mist, red, stone, white, wood, yellow } from './palette.mjs'
import { row } from './photos.mjs'

const spoked = (x, r, { tyre = ink, hub = red.main } = {}) => [
  path(oval(x, -r, r), tyre),
  path(oval(x, -r, r * 0.74), hub),
  times(4, (i) => at({ x, y: -r, turn: i * 45 }, path(box(-2, -r * 0.74, 4, r * 1.48), tyre))),
  path(oval(x, -r, r * 0.22), yellow.main),
]

/** A steam engine, about 380 wide and 230 high. */
export const locomotive = ({ colour = green.dark, shade = green.night } = {}) => [
  path('M-196 -18L-168 -56H-150V-10H-196Z', red.main),
  lit(box(-160, -148, 230, 84, 40), colour, shade, 10),
  [-104, -44, 16].map((x) => path(box(x, -148, 8, 84), yellow.main)),
  path(oval(-152, -106, 30, 38), shade),
  path(oval(-158, -106, 20), yellow.main),
  path(oval(-160, -106, 13), '#FFF3CF'),
  lit('M-134 -146V-190H-146L-152 -212H-90L-96 -190H-108V-146Z', colour, shade, 5),
  lit('M-50 -146C-50 -172 -16 -172 -16 -146Z', yellow.main, yellow.deep, 4),
  lit(box(60, -200, 112, 142, 4), colour, shade, 8),
  path(box(78, -180, 32, 40, 4), '#BFE0EE'),
  path(box(122, -180, 32, 40, 4), '#BFE0EE'),
  lit(box(48, -214, 136, 18, 8), ink, '#2A2225', 3),
  path(box(-160, -68, 336, 18, 3), red.main),
  [-118, -46, 26].map((x) => spoked(x, 34)),
  spoked(128, 27),
  lit(box(-124, -40, 158, 9, 4), stone.light, stone.main, 2),
]

/** A car of the fifties, about 300 wide and 130 high. */
export const oldtimer = ({ colour = red.main, shade = red.deep } = {}) => [
  path(oval(0, 2, 160, 9), ink, 0.18),
  lit('M-66 -74C-54 -118 -30 -126 10 -126C54 -126 70 -108 84 -74Z', colour, shade, 6),
  path('M-52 -78C-44 -106 -30 -114 -4 -114V-78Z', '#BFE0EE'),
  path('M6 -78V-114C42 -114 54 -100 66 -78Z', '#9FCBDF'),
  lit(
    'M-150 -26C-154 -60 -130 -74 -96 -76C-40 -84 60 -82 112 -74C140 -68 154 -50 150 -26Z',
    colour,
    shade,
    8,
  ),
  path('M-136 -56C-60 -66 60 -66 144 -54L146 -46C60 -56 -60 -56 -140 -46Z', cream),
  path(oval(-136, -50, 12), yellow.soft),
  path(oval(142, -50, 6, 9), red.dark),
  lit(box(-160, -30, 318, 11, 5), mist, stone.light, 3),
  [-92, 92].map((x) => [
    path(oval(x, -24, 27), ink),
    path(oval(x, -24, 17), white),
    path(oval(x, -24, 8), stone.main),
  ]),
]

/** A submarine on its stands, about 560 wide and 170 high. */
export const submarine = ({ colour = '#4C6B82', shade = '#395468' } = {}) => [
  [-170, -50, 70, 190].map((x) => path(`M${x - 22} 0L${x - 12} -34H${x + 12}L${x + 22} 0Z`, stone.main)),
  path('M250 -74L292 -118V-26Z', shade),
  lit('M-62 -114L-46 -186H54L66 -114Z', colour, shade, 7),
  line('M-10 -186V-226H-26M24 -186V-210', shade, 7),
  lit(
    'M-280 -72C-276 -104 -220 -122 -130 -122H150C220 -120 264 -96 276 -72C264 -46 220 -24 150 -24H-130C-220 -24 -276 -42 -280 -72Z',
    colour,
    shade,
    12,
  ),
  path(
    'M-266 -52C-220 -26 -180 -24 -130 -24H150C210 -24 250 -42 268 -60C200 -44 -190 -40 -266 -52Z',
    red.deep,
  ),
  row(7, -160, 140, (x) => path(oval(x, -82, 7), '#BFE0EE')),
  path(box(-30, -160, 60, 18, 3), white, 0.85),
]

/** A Ferris wheel, its foot at 0 0, the wheel's radius `r`. */
export const ferrisWheel = ({
  r = 170,
  colour = white,
  shade = mist,
  cabins = [red.main, yellow.main, blue.light, green.main],
} = {}) => [
  line(`M0 ${-r - 40}L${-r * 0.56} 0M0 ${-r - 40}L${r * 0.56} 0`, shade, 12),
  at({ y: -r - 40 }, [
    line(oval(0, 0, r), colour, 7),
    line(oval(0, 0, r * 0.8), colour, 3),
    times(8, (i) => at({ turn: i * 22.5 }, path(box(-1.5, -r, 3, r * 2), colour))),
    times(12, (i) => {
      const a = (i * Math.PI) / 6
      return at({ x: Math.cos(a) * r, y: Math.sin(a) * r }, [
        line('M0 0V8', shade, 3),
        lit('M-17 8H17V24Q17 36 0 36Q-17 36 -17 24Z', cabins[i % cabins.length], '#3B2A2A', 2),
        path('M-19 8Q0 -8 19 8Z', cream),
      ])
    }),
    path(oval(0, 0, 15), yellow.main),
  ]),
]

/** A carousel, about 210 wide and 170 high. */
export const carousel = () => [
  lit(box(-100, -18, 200, 18, 4), red.main, red.deep, 4),
  path(box(-12, -120, 24, 104), cream),
  [-74, -34, 34, 74].map((x, i) => [
    line(`M${x} -122V-18`, yellow.deep, 4),
    at({ x, y: -48 - (i % 2) * 14 }, [
      path(
        'M-20 4C-22 -12 -8 -14 4 -12L14 -26L22 -20L16 -2L12 12H6V4H-10L-12 14H-18Z',
        i % 2 ? white : wood.light,
      ),
      path(box(-6, -14, 12, 7, 2), i % 2 ? blue.main : red.main),
    ]),
  ]),
  times(8, (i) => path(`M0 -172L${-112 + i * 28} -118h28Z`, i % 2 ? cream : red.main)),
  times(8, (i) => path(`M${-112 + i * 28} -118h28v8a14 10 0 0 1 -28 0Z`, i % 2 ? red.main : yellow.main)),
  line('M0 -172v-16', yellow.main, 4),
]

// Gear for days and nights outside. It stands on 0 0 unless said otherwise.

import { at, box, glow, line, lit, oval, path, soft, times, within } from './core.mjs'
import { blue, cream, ink, mist, red, stone, white, wood, yellow } from './palette.mjs'
import { person } from './people.mjs'

/** A tent that glows from within, about 220 wide and 130 high. */
export const tent = ({ colour = yellow.main, shade = yellow.deep, door = '#FFF3CF' } = {}) => [
  path('M-120 4L-8 -132L10 -128L120 4Z', shade),
  path('M-120 4L-8 -132L34 4Z', colour),
  path('M-74 4L-8 -112L8 4Z', door),
  path('M-74 4L-8 -112L-30 4Z', colour, 0.55),
  line('M-8 -132L-14 -144M-120 4L-140 10M120 4L138 10', wood.deep, 4),
]

/** A telescope on its tripod that looks up to the right, about 110 wide and 130 high. */
export const telescope = () => [
  line('M0 -74L-32 0M0 -74L34 0M0 -74L4 -6', wood.deep, 6),
  at({ y: -80, turn: -36 }, [
    lit(box(-46, -10, 56, 20, 5), blue.main, blue.deep, 3),
    lit(box(8, -14, 50, 28, 5), white, mist, 4),
    path(box(52, -16, 10, 32, 4), blue.deep),
    path(box(-58, -6, 14, 12, 3), ink),
  ]),
]

/** A paraglider's wing with its pilot, about 300 wide and 290 high, the pilot's seat at 0 0. */
export const paraglider = ({ colours = [red.main, yellow.main, white], pilot } = {}) => {
  const wing = 'M-152 -170C-130 -250 130 -250 152 -170C118 -204 -118 -204 -152 -170Z'
  return [
    [-130, -86, -40, 40, 86, 130].map((x) =>
      line(`M${x} ${-186 - (1 - (x / 150) ** 2) * 12}L${x > 0 ? 12 : -12} -40`, stone.light, 1.6),
    ),
    path(wing, colours[0]),
    within(wing, [
      path(box(-92, -260, 184, 120), colours[1]),
      path(box(-40, -260, 80, 120), colours[2]),
      path('M-152 -170C-118 -204 118 -204 152 -170L150 -160H-150Z', '#3B2A2A', 0.12),
      times(9, (i) => line(`M${-120 + i * 30} -250L${-112 + i * 28} -160`, '#3B2A2A', 1.4, 0.18)),
    ]),
    at(
      { y: 40, size: 0.6 },
      person({
        stance: 'bench',
        legs: ['-14 -34, -26 -16', '18 -34, 12 -14'],
        arms: ['-46 -142, -34 -176', '46 -142, 34 -176'],
        ...pilot,
      }),
    ),
    lit(soft('-26 -2, 0 8, 26 -2, 24 18, 0 26, -24 18'), blue.main, blue.deep, 4),
  ]
}

/** A bridge of planks on ropes from 0 0 to `w` 0, its middle `sag` lower. */
export const ropeBridge = (w, { sag = 60, rail = 90 } = {}) => {
  const y = (t) => 4 * sag * t * (1 - t)
  return [
    line(`M0 ${-rail}Q${w / 2} ${-rail + sag * 2} ${w} ${-rail}`, wood.main, 6),
    times(15, (i) => {
      const t = (i + 0.5) / 15
      return line(`M${w * t} ${y(t) - rail}V${y(t)}`, wood.main, 3)
    }),
    line(`M0 0Q${w / 2} ${sag * 2} ${w} 0`, wood.dark, 18),
    times(30, (i) => {
      const t = (i + 0.5) / 30
      return path(box(w * t - w / 74, y(t) - 9, w / 37, 13, 3), i % 2 ? wood.light : '#BD8450')
    }),
  ]
}

/** A hiking stick, 130 long, held at 0 0. */
export const stick = () => line('M0 -24L6 106', wood.deep, 5)

/** A camp fire, about 70 wide and 70 high. */
export const campfire = () => [
  glow(0, -24, 110, '#FFB347', 0.6),
  line('M-30 -4L30 -14M30 -4L-30 -14', wood.dark, 10),
  path(soft('0 -76, 20 -44, 24 -20, 0 -10, -24 -20, -20 -44'), '#F08A3C'),
  path(soft('2 -50, 12 -32, 12 -18, 0 -12, -12 -18, -10 -34'), yellow.main),
  path(soft('1 -32, 6 -22, 0 -14, -6 -22'), cream),
]

/** A puddle's splash to the left and right of 0 0. */
export const mud = ({ colour = '#A77B55', shade = '#83603F' } = {}) => [
  [-1, 1].map((side) =>
    at({ flip: side < 0 }, [
      path(
        'M20 6C40 -6 60 -40 104 -52C92 -36 108 -34 128 -36C112 -24 118 -14 136 -10C110 -4 80 8 20 6Z',
        side < 0 ? colour : shade,
      ),
      path(oval(118, -62, 6), colour),
      path(oval(146, -30, 5), colour),
      path(oval(90, -74, 4.5), colour),
    ]),
  ),
  path(oval(0, 6, 90, 12), shade),
]

// Sky, land, water and what grows there. Things that stand have their foot at 0 0; place them with `at`.

import {
  at,
  blend,
  box,
  chance,
  glow,
  line,
  lit,
  oval,
  path,
  points,
  ridge,
  soft,
  times,
  within,
} from './core.mjs'
import { blue, cream, dusk, green, sand, stone, white, wood, yellow } from './palette.mjs'

const skies = {
  morning: ['#3FA9E0', '#8CCFF2', '#D9F0FB', '#FFEBC4'],
  day: [blue.main, blue.light, '#A9DBF5'],
  dusk: [dusk.violet, dusk.plum, dusk.rose, dusk.light, '#FFE0A8'],
  night: [dusk.dark, dusk.night, '#33508C'],
}

/** The sky down to `bottom`: morning, day, dusk, night, or colours of your own. */
export const sky = (w, bottom, time = 'day') => path(box(0, 0, w, bottom), blend(skies[time] ?? time))

/** The sun with two flat rings of light. */
export const sun = (x, y, r, { colour = yellow.main, halo = '#FFF3CF' } = {}) => [
  path(oval(x, y, r * 2), halo, 0.2),
  path(oval(x, y, r * 1.45), halo, 0.35),
  path(oval(x, y, r), colour),
]

export const moon = (x, y, r) => [
  glow(x, y, r * 2.6, '#BFD4FF', 0.35),
  lit(oval(x, y, r), '#FFF3D0', '#F0DCA8', r * 0.18),
  path(oval(x - r * 0.3, y + r * 0.2, r * 0.18), '#EBD59C', 0.7),
  path(oval(x + r * 0.2, y - r * 0.35, r * 0.12), '#EBD59C', 0.7),
]

export const stars = (w, h, n, seed = 1) => {
  const r = chance(seed)
  return times(n, () =>
    path(oval(Math.round(r(4, w - 4)), Math.round(r(4, h)), r() > 0.8 ? 1.4 : 0.8), cream, 0.8),
  )
}

/** About 100 wide, its flat foot at 0 0. */
export const cloud = ({ colour = white, shade = '#E3F2FB' } = {}) =>
  lit(
    'M-42 0C-56 0 -56 -19 -40 -19C-40 -35 -20 -39 -13 -28C-7 -45 23 -43 23 -23C37 -31 52 -19 43 -10C49 -4 45 0 40 0Z',
    colour,
    shade,
    4,
  )

export const bird = (colour = white) => line('M-9 -4Q-4 -8 0 0Q4 -8 9 -4', colour, 2)

/** Land under a soft ridge, from left to right. */
export const hill = (through, bottom, colour, fade) => path(ridge(through, bottom), colour, fade)

/**
 * A cone about 200 wide and 110 high. `smoke` adds clouds of smoke, `cap` is the colour of the crater's rim.
 */
export const volcano = ({ colour = '#6FA3C4', shade = '#5288AD', cap, smoke = false } = {}) => {
  const cone =
    'M-110 0C-64 -18 -36 -66 -21 -103Q-17 -110 -10 -106Q-1 -101 7 -106Q15 -110 19 -103C35 -66 66 -18 112 0Z'
  return [
    smoke
      ? [
          path(oval(4, -120, 13, 9), white, 0.75),
          path(oval(16, -134, 17, 11), white, 0.6),
          path(oval(36, -147, 22, 12), white, 0.4),
        ]
      : '',
    path(cone, colour),
    within(cone, [
      path('M-2 -112L10 -82L2 -66L20 -44L12 -26L34 0H120V-112Z', shade),
      cap ? path('M-40 -112H40V-84L28 -90L20 -78L8 -88L-2 -76L-12 -88L-22 -78L-40 -86Z', cap) : '',
    ]),
  ]
}

/** Water from `top` to `bottom`, with a few glints. */
export const sea = (
  w,
  top,
  bottom,
  { colours = [blue.light, blue.main], glint = white, seed = 2, glints = 14 } = {},
) => {
  const r = chance(seed)
  return [
    path(box(0, top, w, bottom - top), blend(colours)),
    times(glints, () => {
      const depth = r()
      const long = 8 + depth * 22
      return line(
        `M${Math.round(r(0, w))} ${Math.round(top + 5 + depth * (bottom - top - 8))}h${Math.round(long)}`,
        glint,
        1 + depth * 1.4,
        0.45,
      )
    }),
  ]
}

const frond = (colour, shade) => [
  path('M0 0C16 -26 54 -30 78 8C66 0 60 0 57 5C50 -4 43 -5 39 1C32 -7 24 -6 20 1C13 -3 6 -3 0 0Z', colour),
  path(
    'M0 0C18 -18 50 -22 78 8C66 0 60 0 57 5C50 -4 43 -5 39 1C32 -7 24 -6 20 1C13 -3 6 -3 0 0Z',
    shade,
    0.55,
  ),
]

/** A coconut palm, `height` to the crown; `lean` moves the crown sideways. */
export const palm = ({
  height = 150,
  lean = 24,
  colour = green.main,
  shade = green.deep,
  trunk = wood.main,
  dark = green.dark,
  bark = wood.deep,
  nuts = true,
} = {}) => {
  const stem = `M-6 0C-4 ${-height * 0.4} ${lean * 0.3 - 5} ${-height * 0.7} ${lean - 3} ${-height}H${lean + 4}C${lean * 0.45 + 4} ${-height * 0.66} 6 ${-height * 0.36} 8 0Z`
  const fronds = [
    [-160, 0.95, 1],
    [-20, 0.95, 1],
    [-125, 0.85, 0],
    [-55, 0.85, 0],
    [-190, 0.85, 0],
    [10, 0.85, 0],
    [-90, 0.7, 1],
  ]
  return [
    lit(stem, trunk, bark, 3),
    at({ x: lean, y: -height }, [
      fronds.map(([turn, size, back]) => {
        const left = turn < -90
        const [c, s] = back ? [shade, dark] : [colour, shade]
        return at({ turn: left ? turn + 180 : turn, size, flip: left }, frond(c, s))
      }),
      nuts ? [path(oval(-6, 5, 5.5), wood.deep), path(oval(5, 6, 5.5), wood.main)] : '',
    ]),
  ]
}

/** A round-crowned tree, about 100 high. */
export const tree = ({ colour = green.main, shade = green.deep, trunk = wood.main } = {}) => [
  path('M-5 0C-3 -20 -4 -30 -14 -46L-9 -49L0 -34L9 -50L14 -47C5 -30 5 -18 7 0Z', trunk),
  lit(soft('-36 -50, -44 -68, -30 -86, -8 -98, 18 -94, 38 -80, 42 -60, 28 -46, 0 -42'), colour, shade, 7),
]

export const bush = ({ colour = green.main, shade = green.deep } = {}) =>
  lit(
    'M-40 0C-48 -14 -38 -26 -26 -24C-24 -40 -2 -44 6 -32C16 -42 34 -34 32 -20C44 -20 48 -8 42 0Z',
    colour,
    shade,
    5,
  )

/** One big leaf with its rib, 80 long, growing up from 0 0: banana, taro, foreground greenery. */
export const leaf = ({ colour = green.main, shade = green.deep, wide = 1 } = {}) => [
  path(`M0 0C${-26 * wide} -20 ${-24 * wide} -60 0 -84Z`, colour),
  path(`M0 0C${26 * wide} -20 ${24 * wide} -60 0 -84Z`, shade),
  line('M0 4L0 -74', colour, 1.6),
]

/** Leaves in a fan, for the corners of a scene. */
export const leaves = ({ n = 5, spread = 110, colours = [green.main, green.deep, green.dark] } = {}) =>
  times(n, (i) =>
    at(
      { turn: -spread / 2 + (spread * i) / (n - 1), size: 0.85 + ((i * 7) % 3) * 0.12 },
      leaf({ colour: colours[i % 2], shade: colours[(i % 2) + 1], wide: 0.8 }),
    ),
  )

export const grass = (colour = green.deep) =>
  path('M-9 0Q-9 -9 -14 -14Q-5 -11 -4 -3Q-3 -14 0 -20Q3 -12 3 -3Q6 -11 13 -13Q8 -7 9 0Z', colour)

/** A frangipani flower, 22 wide, its middle at 0 0. */
export const flower = ({ colour = white, heart = yellow.main } = {}) => [
  times(5, (i) => at({ turn: i * 72 }, path('M0 0C-8 -3 -7 -12 1 -12C7 -11 6 -4 0 0Z', colour))),
  path(oval(0, 0, 3), heart),
]

/** Rice terraces from `top` to `bottom`: nested steps, each with its bank, some planted, some full of water. */
export const terraces = (
  w,
  top,
  bottom,
  {
    steps = 8,
    sway = 14,
    colours = ['#B4C878', '#A3BA62', green.main, '#9CB35B'],
    water = '#C5E7F5',
    bank = green.deep,
    seed = 4,
  } = {},
) => {
  const r = chance(seed)
  return times(steps, (i) => {
    const y = top + (bottom - top) * (i / steps) ** 1.3
    const near = 0.45 + i / steps
    const edge = (lift) =>
      times(9, (j) => [
        (w * (j - 0.5)) / 7,
        y + lift + (Math.sin(j * 1.25 + i * 0.28) + Math.sin(j * 0.6 + i * 0.5) * 0.7) * sway * near,
      ])
    const flooded = i % 4 === 2
    return [
      path(ridge(edge(0), bottom), '#DDE8B0'),
      path(ridge(edge(2 * near), bottom), bank),
      path(ridge(edge(7 * near), bottom), flooded ? water : colours[i % colours.length]),
      flooded
        ? times(4, () =>
            line(
              `M${Math.round(r(0, w))} ${Math.round(y + 16 * near + r(0, 4))}h${Math.round(r(8, 18))}`,
              white,
              1.2,
              0.7,
            ),
          )
        : '',
    ]
  })
}

/** A strip of beach whose wet edge meets the water. */
export const beach = (through, bottom, { colour = sand.main, foam = white } = {}) => {
  const edge = (lift) =>
    ridge(
      points(through).map(([x, y]) => [x, y + lift]),
      bottom,
    )
  return [path(edge(-5), foam, 0.9), path(edge(0), sand.deep), path(edge(5), colour)]
}

/** A boulder, about 60 wide. */
export const rock = ({ colour = stone.main, shade = stone.deep } = {}) =>
  lit('M-30 0C-32 -14 -22 -26 -8 -28C8 -32 24 -22 30 0Z', colour, shade, 6)

/** A soft pool of colour, w by h, that gives a figure on a white page its place; `shapes` are cut to it. */
export const pool = (w, h, colour, ...shapes) => {
  const outline = soft([
    [w * 0.5, 2],
    [w * 0.8, h * 0.1],
    [w * 0.985, h * 0.45],
    [w * 0.9, h * 0.86],
    [w * 0.5, h - 2],
    [w * 0.09, h * 0.88],
    [w * 0.015, h * 0.5],
    [w * 0.19, h * 0.13],
  ])
  return [path(outline, colour), within(outline, shapes)]
}

// Bigger things that a scene is built around. They stand on 0 0 unless said otherwise.

import { at, box, line, lit, oval, path, soft, times, within } from './core.mjs'
import { blue, cream, green, ink, mist, red, sand, stone, white, wood, yellow } from './palette.mjs'
import { batik } from './patterns.mjs'

/** A hole in an outline: a circle that runs the other way. */
const hole = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 1 1 ${r * 2} 0a${r} ${r} 0 1 1 ${-r * 2} 0Z`

/** An open padlock, about 90 wide and 130 high. */
export const padlock = ({ colour = blue.main, shade = blue.dark, mark = '' } = {}) => [
  line('M-26 -70V-98a26 26 0 0 1 52 0v8', stone.deep, 13),
  line('M-28 -70V-98a26 26 0 0 1 26 -26', stone.light, 5),
  lit(box(-45, -76, 90, 76, 18), colour, shade, 6),
  at({ y: -38 }, mark),
]

/** An upright key, about 44 wide and 120 high, its bow on top and its middle at 0 0. */
export const key = ({ colour = yellow.main, shade = yellow.deep } = {}) => [
  lit(box(-5.5, -20, 11, 78, 4), colour, shade, 2),
  lit(box(2, 30, 20, 9, 2.5), colour, shade, 2),
  lit(box(2, 45, 15, 9, 2.5), colour, shade, 2),
  path(`${oval(0, -36, 24)}${hole(0, -40, 10)}`, shade),
  path(`${oval(-1.5, -37, 22)}${hole(0, -40, 10)}`, colour),
]

/** An open travelling case, about 250 wide: its lid stands behind `inside`, its front hides the foot of it. */
export const openCase = ({
  colour = yellow.main,
  shade = yellow.deep,
  strap = blue.main,
  lining = blue.soft,
  inside = '',
} = {}) => [
  lit(box(-112, -168, 224, 130, 24), shade, '#CF8410', 5),
  path(box(-99, -155, 198, 120, 15), lining),
  within(box(-99, -155, 198, 120, 15), batik(-99, -155, 198, 120, { size: 22, fade: 0.35 })),
  inside,
  lit(box(-124, -66, 248, 66, 20), colour, shade, 6),
  path(box(-124, -66, 248, 12, 6), yellow.soft),
  [-84, 66].map((x) => [
    path(box(x, -66, 18, 66), strap),
    lit(box(x - 3, -46, 24, 18, 4), cream, sand.main, 2),
  ]),
  line('M-24 -34V-26Q-24 -18 -16 -18H16Q24 -18 24 -26V-34', wood.deep, 7),
  [-24, 24].map((x) => path(oval(x, -36, 6), wood.dark)),
  [-92, 92].map((x) => path(box(x - 10, -2, 20, 7, 3.5), ink)),
]

/** A letter box on its foot, about 84 wide and 150 high. */
export const postbox = ({ colour = red.main, shade = red.deep } = {}) => [
  path(box(-9, -40, 18, 40), stone.dark),
  lit(box(-24, -7, 48, 8, 3), stone.main, stone.deep, 2),
  lit('M-40 -36V-108a40 38 0 0 1 80 0V-36a6 6 0 0 1 -6 6H-34a-6 -6 0 0 1 -6 -6Z', colour, shade, 6),
  path(box(-45, -112, 90, 9, 4.5), shade),
  path(box(-27, -96, 54, 9, 4.5), '#4A1A20'),
]

/** A scooter that drives to the right, about 165 wide; its seat is at -30 -66, `rider` sits behind the body's side. */
export const scooter = ({ colour = red.main, shade = red.deep, rider = '' } = {}) => {
  const wheel = (x) => [
    path(oval(x, -18, 18), ink),
    path(oval(x, -18, 10), stone.light),
    path(oval(x, -18, 4), stone.dark),
  ]
  return [
    rider,
    wheel(-48),
    wheel(62),
    line('M62 -18L46 -92', stone.deep, 7),
    line('M46 -94L32 -100', ink, 6),
    lit(
      'M42 -90C52 -92 58 -86 58 -78C58 -62 62 -46 62 -34L50 -30C44 -22 36 -18 26 -18H-14L-10 -28H22C36 -30 38 -50 36 -72Z',
      colour,
      shade,
      4,
    ),
    lit(
      'M-82 -40C-78 -56 -60 -58 -40 -56H-8C2 -54 6 -40 4 -18H-24C-28 -40 -68 -44 -74 -22C-82 -24 -84 -32 -82 -40Z',
      colour,
      shade,
      4,
    ),
    lit('M44 -30C52 -42 74 -42 82 -26C76 -28 70 -28 66 -26Z', colour, shade, 2),
    path(oval(57, -80, 7, 8), cream),
    lit(box(-64, -66, 66, 13, 6.5), wood.main, wood.deep, 3),
  ]
}

/** A megaphone that calls to the right, about 110 wide, its grip at 0 0. */
export const megaphone = ({ colour = white, shade = mist, rim = red.main } = {}) => [
  lit(box(-8, -4, 15, 30, 6), wood.main, wood.deep, 2),
  lit('M-34 -22C-10 -24 28 -40 52 -58V30C28 14 -10 -2 -34 -4Z', colour, shade, 6),
  lit(box(-46, -26, 18, 26, 6), rim, red.deep, 3),
  lit(oval(53, -14, 11, 46), rim, red.deep, 2.5),
  path(oval(54, -14, 6.5, 37), '#4A1A20'),
]

/** A reading glass whose lens, 68 wide, has its middle at 0 0; `seen` shows through it. */
export const magnifier = ({ seen = '', turn = 35 } = {}) => [
  at({ turn }, lit(box(-7, 36, 14, 58, 7), wood.main, wood.deep, 3), path(box(-5, 34, 10, 12), stone.deep)),
  path(oval(0, 0, 40), blue.dark),
  path(oval(0, 0, 34), '#E6F5FD'),
  within(oval(0, 0, 34), seen, path('M-40 4L10 -40H24L-40 20Z', white, 0.4)),
]

/** A light bulb, about 90 wide and 130 high, the middle of its glass at 0 0. */
export const bulb = ({ glass = yellow.soft, shade = yellow.main } = {}) => [
  lit('M-20 52C-20 36 -46 24 -46 -4A46 46 0 0 1 46 -4C46 24 20 36 20 52Z', glass, shade, 6),
  line('M-8 50V22L-16 4L-5 10L0 0L5 10L16 4L8 22V50', white, 3.5),
  line('M-34 -6A34 34 0 0 1 -14 -35', white, 5, 0.85),
  lit(box(-21, 50, 42, 9, 4.5), stone.light, stone.main, 2),
  lit(box(-19, 60, 38, 9, 4.5), stone.light, stone.main, 2),
]

/**
 * An open book seen from the front, about 170 wide and 70 high; `page` is drawn on the right-hand page, 66 by
 * 50 from 0 0.
 */
export const book = ({ cover = blue.main, shade = blue.dark, page = '' } = {}) => [
  lit('M-88 -58H88V-2C60 -8 24 -8 0 2C-24 -8 -60 -8 -88 -2Z', cover, shade, 4),
  path('M0 -62C-24 -74 -58 -74 -80 -66V-10C-56 -16 -24 -16 0 -4Z', white),
  path('M0 -62C24 -74 58 -74 80 -66V-10C56 -16 24 -16 0 -4Z', mist),
  path('M3 -62C26 -73 58 -73 80 -66V-10C56 -16 26 -16 3 -5Z', cream),
  at({ x: 10, y: -62 }, page),
]

/** A pencil, 90 long, its tip at 0 0 and pointing down. */
export const pencil = ({ colour = yellow.main, shade = yellow.deep } = {}) => [
  path('M0 0L-8 -18H8Z', sand.pale),
  path('M0 0L-3.5 -8H3.5Z', ink),
  path(box(-8, -78, 8, 60), colour),
  path(box(0, -78, 8, 60), shade),
  path(box(-8, -82, 16, 7), mist),
  path(box(-8, -92, 16, 11, 4), red.soft),
]

/** A paper plane that flies to the upper right, about 70 wide, its nose at 0 0. */
export const paperPlane = ({ colour = white, shade = '#B9D9EC', under = blue.soft } = {}) => [
  path('M0 0L-46 30L-40 46Z', under),
  path('M0 0L-70 8L-46 24Z', colour),
  path('M0 0L-34 32L-24 50Z', shade),
  path('M0 0L-46 24L-40 46L-34 32Z', under),
]

/** Waves that spread from 0 0 to the right. */
export const waves = ({ colour = blue.main, n = 3, gap = 13, width = 5 } = {}) =>
  times(n, (i) => {
    const r = gap * (i + 1)
    return line(`M${r * 0.7} ${-r * 0.7}A${r} ${r} 0 0 1 ${r * 0.7} ${r * 0.7}`, colour, width, 1 - i * 0.22)
  })

/** A banana leaf held as a roof, about 190 wide, at the end of its stalk, which starts at 0 0. */
export const leafRoof = ({ colour = green.main, shade = green.deep, stalk = 66 } = {}) => {
  const blade = soft(
    '-96 22, -74 -8, -30 -26, 22 -26, 66 -8, 94 28, 80 20, 70 22, 58 10, 40 8, 24 0, 4 2, -16 0, -34 8, -52 8, -66 20, -78 16',
  )
  return [
    line(`M0 0Q6 ${-stalk * 0.6} 0 ${-stalk}`, green.dark, 6),
    at({ y: -stalk }, [
      lit(blade, colour, shade, 6),
      line('M-90 16C-60 -14 50 -22 88 20', '#C3D69A', 3),
      [-58, -30, 0, 30, 56].map((x) =>
        line(`M${x} ${Math.round(-12 + Math.abs(x) * 0.16)}l${Math.round(x * 0.12)} 14`, shade, 2),
      ),
    ]),
  ]
}

/** A small round bird that sits on 0 0 and looks to the left, about 44 wide. */
export const chick = ({ colour = blue.light, shade = blue.main } = {}) => [
  line('M-5 0v-7M4 0v-7', wood.dark, 2),
  path('M12 -14L34 -24L28 -10Z', shade),
  lit(soft('-18 -24, -8 -36, 6 -32, 18 -18, 8 -6, -8 -6, -18 -14'), colour, shade, 3),
  path('M-17 -25L-27 -21L-17 -18Z', yellow.main),
  path(soft('2 -24, 14 -20, 20 -14, 6 -12'), shade),
  path(oval(-9, -26, 2.4), ink),
]

/** A basket, about 80 wide, on ropes that come together `height` above its rim; `inside` looks out of it. */
export const basket = ({ inside = '', height = 74, spread = 16 } = {}) => [
  [-1, 1].map((side) => line(`M${side * 34} -40L${side * spread} ${-40 - height}`, wood.deep, 2.5)),
  within(box(-150, -400, 300, 380), inside),
  lit('M-38 -42H38L31 -4a6 6 0 0 1 -6 5H-25a-6 -6 0 0 1 -6 -5Z', wood.light, wood.main, 4),
  [-18, -6].map((y) => line(`M-30 ${y}H30`, wood.main, 2.5)),
  times(4, (i) => line(`M${-27 + i * 18} -34l${3 - i * 2} 28`, wood.main, 3)),
  path(box(-42, -47, 84, 11, 5.5), wood.main),
]

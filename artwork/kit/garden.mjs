// Potted plants and what is needed to care for them. A pot stands on 0 0.

import { at, line, lit, oval, path } from './core.mjs'
import { blue, brick, green } from './palette.mjs'

const foliage = {
  monstera: ({ colour, shade }) =>
    [
      [-62, 0.8, shade],
      [58, 0.82, shade],
      [-30, 1.02, colour],
      [26, 1.06, colour],
      [-2, 0.78, shade],
    ].map(([turn, size, tone]) =>
      at({ turn, size }, [
        line('M0 0Q2 -20 0 -34', green.dark, 3),
        path(
          'M0 -30C-12 -24 -26 -30 -27 -42L-14 -44L-28 -50C-27 -58 -23 -64 -19 -68L-10 -58L-13 -74C-8 -80 -4 -83 0 -86C4 -83 8 -80 13 -74L10 -58L19 -68C23 -64 27 -58 28 -50L14 -44L27 -42C26 -30 12 -24 0 -30Z',
          tone,
        ),
        line('M0 -32V-76', green.pale, 1.6, 0.7),
      ]),
    ),
  lidah: ({ colour, shade }) =>
    [-24, 20, -9, 8].map((turn, i) =>
      at({ turn, size: 1 - (i % 2) * 0.15 }, [
        path('M-6 0C-10 -24 -8 -50 0 -70C8 -50 10 -24 6 0Z', i % 2 ? shade : colour),
        path('M-2.5 0C-4 -24 -3 -44 0 -60C3 -44 4 -24 2.5 0Z', green.pale, 0.6),
      ]),
    ),
  caladium: ({ colour, shade }) =>
    [-56, 52, -20, 18].map((turn, i) =>
      at({ turn, size: 0.86 }, [
        line('M0 0V-30', green.dark, 2.5),
        path(
          'M0 -24C-8 -16 -24 -18 -22 -32C-20 -46 -8 -58 0 -68C8 -58 20 -46 22 -32C24 -18 8 -16 0 -24Z',
          i % 2 ? colour : shade,
        ),
        path(
          'M0 -26C-5 -22 -13 -24 -12 -33C-11 -42 -4 -50 0 -56C4 -50 11 -42 12 -33C13 -24 5 -22 0 -26Z',
          '#F2A3A0',
        ),
      ]),
    ),
}

/** A potted plant, about 90 high: monstera, lidah (upright blades) or caladium (leaves with a rosy heart). */
export const pot = ({ plant = 'monstera', colour = green.main, shade = green.deep, clay = brick } = {}) => [
  at({ y: -30 }, foliage[plant]({ colour, shade })),
  lit('M-20 -30H20L15 -2Q14 0 12 0H-12Q-14 0 -15 -2Z', clay.main, clay.deep, 4),
  lit(
    'M-23 -37H23a3 3 0 0 1 3 3v5a3 3 0 0 1 -3 3H-23a-3 -3 0 0 1 -3 -3v-5a3 3 0 0 1 3 -3Z',
    clay.light,
    clay.main,
    3,
  ),
]

/** A watering can, its spout to the left, its handle at 0 0; `tilt` pours. */
export const wateringCan = ({ colour = blue.main, shade = blue.deep, tilt = 0 } = {}) => [
  tilt
    ? [0, 1, 2, 3].map((i) => {
        const [x, y] = [-56 + i * 2.6, 24 - i * 5]
        return line(`M${x} ${y}Q${x - 12 + i} ${y + 6} ${x - 14 + i} ${58 - (i % 2) * 7}`, blue.soft, 2.8)
      })
    : '',
  at({ turn: -tilt }, [
    line('M-15 12C-16 -6 24 -6 25 22', shade, 5.5),
    path('M-14 46L-52 8L-46 2L-12 26Z', shade),
    at({ x: -50, y: 4, turn: -45 }, path('M-5 3H5L11 -7H-11Z', colour)),
    lit('M-18 10H20L24 46Q24 50 20 50H-18Q-22 50 -22 46Z', colour, shade, 4),
    path(oval(1, 10, 19, 3.6), shade),
  ]),
]

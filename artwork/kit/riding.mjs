// A horse and a quad bike, for riders. Their ground is at 0 0; place them with `at`.

import { at, box, line, lit, oval, path, points, soft, times } from './core.mjs'
import { black, cream, ink, red, stone, white, wood, yellow } from './palette.mjs'

/** A soft limb through the points, as wide at each as `widths` says. */
const taper = (through, widths) => {
  const way = points(through)
  const sides = way.map(([x, y], i) => {
    const [ax, ay] = way[Math.max(0, i - 1)]
    const [bx, by] = way[Math.min(way.length - 1, i + 1)]
    const long = Math.hypot(bx - ax, by - ay)
    const [nx, ny] = [((ay - by) / long) * (widths[i] / 2), ((bx - ax) / long) * (widths[i] / 2)]
    return [
      [x + nx, y + ny],
      [x - nx, y - ny],
    ]
  })
  return soft([...sides.map(([left]) => left), ...sides.map(([, right]) => right).reverse()], {
    tension: 0.8,
  })
}

const horseLeg = (way, colour, hoof, sock) => {
  const all = points(way)
  const [[ax, ay], [x, y]] = all.slice(-2)
  const turn = ((Math.atan2(y - ay, x - ax) * 180) / Math.PI - 90) * 0.55
  return [
    path(taper(way, [34, 19, 11, 9.5]), colour),
    at({ x, y, turn }, [sock ? path(box(-5, -14, 10, 15, 3), sock) : '', path('M-5.5 -2H5.5L8 9H-7Z', hoof)]),
  ]
}

/**
 * A horse trotting to the left, about 210 wide and 175 high. `rider` sits at 8 -108 and takes the
 * reins at -26 -126.
 */
export const horse = ({
  coat = wood.main,
  shade = wood.deep,
  hair = wood.dark,
  cloth = red,
  rider = '',
} = {}) => {
  const body = soft(
    '-72 -166, -52 -150, -34 -122, 4 -110, 46 -116, 70 -104, 72 -82, 44 -68, 4 -62, -34 -66, -54 -82, -62 -106, -72 -130',
  )
  const face = soft('-64 -170, -82 -166, -96 -146, -112 -122, -110 -110, -98 -108, -84 -120, -66 -130')
  return [
    path(soft('66 -106, 84 -112, 104 -96, 112 -66, 124 -46, 100 -52, 88 -72, 78 -88'), hair),
    horseLeg('-32 -82, -34 -54, -30 -30, -34 -9', shade, ink),
    horseLeg('50 -84, 38 -56, 52 -38, 62 -22', shade, ink),
    lit(body, coat, shade, 5),
    horseLeg('54 -86, 58 -56, 74 -34, 66 -9', coat, ink, cream),
    horseLeg('-42 -84, -68 -62, -66 -40, -54 -26', coat, ink, cream),
    path(soft('-70 -178, -60 -180, -46 -160, -28 -128, -20 -112, -34 -116, -50 -138, -62 -156'), hair),
    path('M-76 -164Q-78 -182 -70 -188Q-62 -178 -64 -164Z', coat),
    lit(face, coat, shade, 3),
    path(soft('-88 -160, -82 -158, -94 -136, -104 -122, -106 -128'), cream),
    path(soft('-112 -121, -110 -110, -98 -108, -98 -118'), shade),
    path(oval(-83, -148, 3.4, 4), ink),
    line('M-70 -134L-96 -126M-86 -131L-88 -160', cloth.deep, 2.6),
    path('M-18 -112Q4 -106 30 -114L34 -78Q6 -70 -18 -80Z', cloth.main),
    path('M-18 -84Q6 -74 34 -82V-78Q6 -70 -18 -80Z', yellow.main),
    line('M-94 -126Q-60 -108 -26 -126', cloth.deep, 2.6),
    rider,
  ]
}

/** A rider's helmet, drawn around a head whose middle is 0 0. */
export const helmet = ({ colour = yellow.main, shade = yellow.deep } = {}) => [
  lit(
    'M0 -64C44 -64 52 -30 47 6C45 30 36 44 24 48Q30 30 32 6C32 -16 20 -24 0 -24C-20 -24 -32 -16 -32 6Q-30 30 -24 48C-36 44 -45 30 -47 6C-52 -30 -44 -64 0 -64Z',
    colour,
    shade,
    4,
  ),
  path('M-9 -63H9L7 -25H-7Z', white),
]

/** A quad bike from the front, about 124 wide and 90 high. `rider` sits behind it, hands at 34 -82 on both sides. */
export const quadbike = ({ colour = red, rider = '' } = {}) => [
  [-1, 1].map((side) => [
    lit(box(side * 46 - 15, -48, 30, 48, 10), black.main, black.deep, 4),
    times(5, (i) => path(box(side * 46 - 15, -43 + i * 8.5, 30, 3.4, 1.5), stone.dark)),
  ]),
  line('M-34 -22H34', stone.deep, 6),
  line('M-40 -84L-24 -80H24L40 -84', ink, 5),
  rider,
  [-1, 1].map((side) =>
    path(
      `M${side * 14} -68C${side * 34} -74 ${side * 60} -66 ${side * 66} -42C${side * 56} -46 ${side * 40} -46 ${side * 26} -32Z`,
      side < 0 ? colour.main : colour.deep,
    ),
  ),
  lit('M-20 -74Q0 -80 20 -74L27 -44Q20 -22 0 -22Q-20 -22 -27 -44Z', colour.main, colour.deep, 4),
  path('M-13 -39H13L9 -28Q0 -26 -9 -28Z', black.main),
  [-1, 1].map((side) => [
    path(oval(side * 14, -54, 8, 6.5), white),
    path(oval(side * 14, -54, 5, 4), yellow.soft),
  ]),
  line('M-26 -17Q0 -9 26 -17', stone.light, 4.5),
]

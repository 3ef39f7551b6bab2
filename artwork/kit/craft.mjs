// Tools and works of the crafts and of the stage. They stand on 0 0 unless said otherwise.

import { at, box, line, lit, oval, path, polygon, soft, times, within } from './core.mjs'
import { blue, brick, cream, green, ink, mist, red, sand, stone, white, wood, yellow } from './palette.mjs'
import { batik } from './patterns.mjs'

/** The wax pen of batik, its spout at 0 0, its handle to the upper right. */
export const canting = () =>
  at({ turn: 35 }, [
    line('M6 -20L7 -104', wood.deep, 8),
    line('M-4 -14Q-12 -10 -7 0', brick.deep, 3.5),
    lit('M-8 -27H20C21 -14 15 -8 6 -8C-3 -8 -9 -14 -8 -27Z', brick.main, brick.deep, 3),
  ])

/** Cloth on a bamboo frame, w by h above 0 0; its left part is dyed, the rest still drawn in wax. */
export const batikCloth = (
  w,
  h,
  { colour = blue.dark, ground = cream, wax = brick.main, done = 0.55 } = {},
) => [
  [-1, 1].map((side) => path(box(side * (w / 2 + 10) - 5, -h - 16, 10, h + 26, 4), wood.light)),
  path(box(-w / 2 - 26, -h - 14, w + 52, 12, 6), wood.main),
  path(box(-w / 2, -h, w, h), ground),
  within(box(-w / 2, -h, w, h), [
    batik(-w / 2, -h, w, h, { colour: wax, size: 44, fade: 0.8 }),
    path(
      `M${-w / 2} ${-h}H${w * (done - 0.5)}Q${w * (done - 0.42)} ${-h / 2} ${w * (done - 0.52)} 0H${-w / 2}Z`,
      colour,
    ),
    within(
      `M${-w / 2} ${-h}H${w * (done - 0.5)}Q${w * (done - 0.42)} ${-h / 2} ${w * (done - 0.52)} 0H${-w / 2}Z`,
      batik(-w / 2, -h, w, h, { colour: sand.pale, size: 44, fade: 1 }),
    ),
  ]),
]

/** A finger ring with a stone, about 120 wide and 150 high. */
export const ring = ({
  metal = '#DCE5EC',
  shade = '#A9B8C4',
  gem = blue.light,
  gemShade = blue.main,
} = {}) => [
  line(oval(0, -50, 44), shade, 17),
  line(oval(-2, -52, 44), metal, 12),
  lit(box(-22, -112, 44, 16, 6), metal, shade, 3),
  path(polygon([-28, -126], [-16, -146], [16, -146], [28, -126], [0, -96]), gem),
  path(polygon([0, -96], [28, -126], [16, -146], [4, -146], [10, -126]), gemShade),
  path(polygon([-28, -126], [-16, -146], [-6, -146], [-10, -126]), white, 0.55),
]

/** A potter's wheel with the pot that grows on it, about 200 wide and 190 high. */
export const potterWheel = ({ clay = brick.light, shade = brick.main } = {}) => [
  lit('M-60 0L-44 -46H44L60 0Z', stone.main, stone.deep, 6),
  lit(box(-92, -62, 184, 18, 9), wood.main, wood.deep, 5),
  lit(
    'M-34 -62C-66 -84 -64 -126 -34 -146C-26 -152 -28 -162 -34 -168H34C28 -162 26 -152 34 -146C64 -126 66 -84 34 -62Z',
    clay,
    shade,
    9,
  ),
  path(oval(0, -168, 34, 7), '#A4552F'),
  [-128, -112, -94].map((y) =>
    line(`M${-48 + Math.abs(y + 108) * 0.2} ${y}Q0 ${y + 10} ${48 - Math.abs(y + 108) * 0.2} ${y}`, shade, 3),
  ),
]

/** A finished pot or vase; `shape` jar, bowl or vase. */
export const pottery = ({ shape = 'jar', colour = brick.main, shade = brick.deep, band = cream } = {}) => {
  const d = {
    jar: 'M-22 0C-42 -18 -40 -52 -18 -62V-72H18V-62C40 -52 42 -18 22 0Z',
    bowl: 'M-16 0C-40 -6 -44 -28 -44 -36H44C44 -28 40 -6 16 0Z',
    vase: 'M-16 0C-34 -20 -26 -50 -10 -70L-14 -96H14L10 -70C26 -50 34 -20 16 0Z',
  }[shape]
  return [
    lit(d, colour, shade, 6),
    within(
      d,
      path(box(-50, shape === 'bowl' ? -28 : -44, 100, 8), band),
      path(box(-50, shape === 'bowl' ? -16 : -30, 100, 4), band, 0.7),
    ),
  ]
}

/** A big gong in its carved stand, about 230 wide and 260 high. */
export const gong = ({ frame = red } = {}) => [
  [-1, 1].map((side) => [
    lit(box(side * 104 - 9, -232, 18, 232, 5), frame.main, frame.deep, 4),
    path(box(side * 104 - 20, -10, 40, 12, 4), frame.deep),
  ]),
  lit(
    'M-126 -236C-70 -262 -36 -240 0 -266C36 -240 70 -262 126 -236L116 -214H-116Z',
    yellow.main,
    yellow.deep,
    5,
  ),
  path(box(-112, -222, 224, 10, 3), frame.deep),
  [-34, 34].map((x) => line(`M${x} -216L${x * 0.9} -184`, cream, 4)),
  lit(oval(0, -112, 84), '#D9A441', '#B07C2A', 10),
  line(oval(-2, -114, 62), '#B98A32', 4),
  lit(oval(0, -112, 24), '#F0C464', '#C9923A', 5),
]

/** A saron: bronze keys on a carved box, about 240 wide and 70 high. */
export const saron = ({ body = red } = {}) => [
  lit('M-120 0L-110 -44H110L120 0Q60 10 0 2Q-60 10 -120 0Z', body.main, body.deep, 6),
  path(soft('-80 -14, -56 -28, -32 -14, -56 -4'), yellow.main),
  path(soft('-24 -14, 0 -28, 24 -14, 0 -4'), yellow.main),
  path(soft('32 -14, 56 -28, 80 -14, 56 -4'), yellow.main),
  times(7, (i) => lit(box(-108 + i * 31, -64, 26, 24, 5), '#E9BE5B', '#B98A32', 4)),
]

/** A mallet, 80 long, its head at 0 0. */
export const mallet = () => [
  line('M0 0L34 -62', wood.deep, 6),
  lit(box(-16, -10, 30, 20, 5), wood.light, wood.main, 3),
]

/** A shadow puppet on its rods, about 170 wide and 300 high, its feet at 0 0 and looking to the left. */
export const puppet = ({ colour = '#5A3426', gold = yellow.main, cloth = red.main } = {}) => [
  line('M8 60V-150', wood.light, 6),
  line('M-92 20L-74 -130M64 30L44 -96', wood.light, 4),
  line('M-12 -182Q-44 -176 -50 -146L-76 -128', colour, 9),
  line('M22 -182Q58 -166 56 -128L42 -98', colour, 9),
  path('M-22 -96C-42 -60 -48 -20 -52 0H-26L-2 -50L26 0H56C48 -40 40 -70 28 -96Z', colour),
  path('M-18 -104C-32 -70 -34 -44 -30 -30C-4 -16 22 -22 40 -34C42 -60 34 -84 24 -104Z', cloth),
  times(8, (i) => path(oval(-18 + (i % 4) * 15, -80 + Math.floor(i / 4) * 28, 4.5), gold)),
  path(soft('-14 -192, 24 -192, 24 -140, 16 -100, -10 -100, -16 -140', { tension: 0.7 }), gold),
  path(soft('-6 -180, 14 -180, 12 -150, 2 -140, -6 -150'), colour),
  line('M2 -192L-4 -214', colour, 9),
  path(
    'M-50 -213C-40 -220 -36 -242 -20 -250C0 -258 26 -248 24 -226C22 -206 6 -196 -6 -196C-16 -196 -20 -201 -18 -206C-26 -207 -40 -208 -50 -213Z',
    yellow.soft,
  ),
  path(
    'M-22 -250C-8 -282 30 -298 52 -270C66 -250 52 -226 34 -232C44 -246 38 -262 24 -254C16 -248 22 -232 22 -222L-4 -232Z',
    colour,
  ),
  path(soft('-20 -252, 0 -268, 26 -262, 24 -246, 0 -246'), cloth),
  line('M-30 -230Q-20 -236 -12 -230M-24 -209Q-18 -212 -14 -209', ink, 3),
]

/** The leaf-shaped mountain of the shadow play, about 130 wide and 230 high. */
export const gunungan = ({ colour = '#5A3426', gold = yellow.main, leaf = green.main } = {}) => {
  const d =
    'M0 -236C14 -190 66 -150 66 -92C66 -56 48 -40 34 0H-34C-48 -40 -66 -56 -66 -92C-66 -150 -14 -190 0 -236Z'
  return [
    path(d, colour),
    within(d, [
      line('M0 0V-200', gold, 7),
      [-1, 1].map((side) =>
        [-60, -96, -130].map((y, i) => [
          line(`M0 ${y + 22}Q${side * 26} ${y + 16} ${side * (40 - i * 9)} ${y}`, gold, 5),
          path(oval(side * (40 - i * 9), y - 4, 9), leaf),
          path(oval(side * 20, y + 6, 5), red.main),
        ]),
      ),
      path('M-22 0V-26L0 -42L22 -26V0Z', gold),
      path(box(-8, -22, 16, 22), colour),
    ]),
    path(oval(0, -204, 6), gold),
  ]
}

/** A woven basket with its lid pattern, about 90 wide; `tall` makes it a vase. */
export const woven = ({ colour = sand.main, shade = sand.deep, tall = 60 } = {}) => {
  const d = `M-34 0C-48 ${-tall * 0.4} -48 ${-tall * 0.7} -42 ${-tall}H42C48 ${-tall * 0.7} 48 ${-tall * 0.4} 34 0Z`
  return [
    lit(d, colour, shade, 6),
    within(
      d,
      times(Math.ceil(tall / 12), (r) =>
        times(8, (i) => path(box(-50 + i * 14 + (r % 2) * 7, -12 - r * 12, 8, 6, 2), shade, 0.8)),
      ),
    ),
    lit(box(-46, -tall - 7, 92, 11, 5), shade, sand.dark, 3),
  ]
}

/** A dancer's golden crown with flowers, drawn around a head whose middle is 0 0. */
export const crown = () => [
  [-1, 1].map((side) =>
    [0, 1, 2, 3].map((i) =>
      at(
        { x: side * (12 + i * 13), y: -62 + i * 9, turn: side * (8 + i * 17) },
        line('M0 0V-24', yellow.main, 3),
        path(oval(0, -27, 6.5), i % 2 ? white : red.soft),
      ),
    ),
  ),
  path('M-38 -14C-46 -40 -30 -66 0 -78C30 -66 46 -40 38 -14C24 -34 -24 -34 -38 -14Z', yellow.main),
  path('M0 -78C30 -66 46 -40 38 -14C30 -26 16 -30 4 -31Z', yellow.deep),
  [-22, 0, 22].map((x) => path(oval(x, -42 - (x ? 0 : 8), 6), red.main)),
  path(oval(0, -22, 3), white),
  [-1, 1].map((side) => path(oval(side * 37, 16, 5, 8), yellow.main)),
]

/** An open hand fan, 100 wide, held at 0 0. */
export const fan = ({ colour = red.main, edge = yellow.main } = {}) => [
  path('M0 0L-50 -30A58 58 0 0 1 50 -30Z', edge),
  path('M0 0L-41 -25A48 48 0 0 1 41 -25Z', colour),
  [-40, -20, 0, 20, 40].map((turn) => at({ turn }, line('M0 0V-50', edge, 2))),
]

/** A tower of fruit and flowers, as carried to the temple, about 60 wide and 110 high. */
export const offering = () => [
  lit('M-26 0H26L32 -14H-32Z', yellow.main, yellow.deep, 3),
  times(4, (r) =>
    times(4 - Math.floor(r / 2), (i) => {
      const n = 4 - Math.floor(r / 2)
      return lit(
        oval((i - (n - 1) / 2) * 15, -24 - r * 17, 10),
        [red.main, yellow.main, green.main, brick.light][(i + r) % 4],
        [red.deep, yellow.deep, green.deep, brick.main][(i + r) % 4],
        2.5,
      )
    }),
  ),
  [-14, 0, 14].map((x) =>
    at(
      { x, y: -90 - (x ? 0 : 8), size: 0.9 },
      times(5, (i) => at({ turn: i * 72 }, path('M0 0C-8 -3 -7 -12 1 -12C7 -11 6 -4 0 0Z', white))),
      path(oval(0, 0, 3), yellow.main),
    ),
  ),
]

/** The bent festival pole of Bali with its hanging ornament, about 130 wide and 380 high. */
export const penjor = () => [
  line('M0 0C-4 -170 0 -300 40 -360Q80 -400 112 -330', sand.main, 9),
  line('M0 0C-4 -170 0 -300 40 -360Q80 -400 112 -330', green.soft, 3),
  times(9, (i) =>
    at(
      { x: -1 + i * i * 0.35, y: -70 - i * 30, turn: i % 2 ? 60 : -60 },
      path('M0 0C-8 -12 -6 -30 0 -38C6 -30 8 -12 0 0Z', i % 2 ? yellow.soft : green.soft),
    ),
  ),
  line('M112 -330V-290', sand.deep, 2),
  path(polygon([112, -294], [126, -266], [112, -238], [98, -266]), yellow.main),
  times(3, (i) => line(`M${104 + i * 8} -244v34`, cream, 3)),
]

/** A small bottle with its cork; `liquid` fills it. */
export const flask = ({ liquid = yellow.main, shade = yellow.deep, tall = 84, label = true } = {}) => {
  const d = `M-9 ${-tall}V${-tall * 0.74}C-22 ${-tall * 0.66} -22 ${-tall * 0.5} -22 ${-tall * 0.44}V-8Q-22 0 -14 0H14Q22 0 22 -8V${-tall * 0.44}C22 ${-tall * 0.5} 22 ${-tall * 0.66} 9 ${-tall * 0.74}V${-tall}Z`
  return [
    path(d, '#EAF5FA'),
    within(d, lit(box(-30, -tall * 0.6, 60, tall), liquid, shade, 5)),
    label
      ? [
          path(box(-16, -tall * 0.36, 32, tall * 0.2, 3), cream),
          path(box(-10, -tall * 0.28, 20, 3, 1.5), shade),
        ]
      : '',
    lit(box(-10, -tall - 8, 20, 13, 3), wood.light, wood.main, 3),
    line(`M-14 ${-tall * 0.5}V-14`, white, 4, 0.5),
  ]
}

/** A perfume bottle with its round stopper, about 70 wide and 100 high. */
export const perfume = ({ liquid = red.pale, shade = red.soft } = {}) => [
  lit(box(-34, -66, 68, 66, 12), '#F4FAFD', mist, 5),
  path(box(-27, -48, 54, 41, 7), liquid),
  path(box(4, -48, 23, 41, 7), shade, 0.5),
  path(box(-12, -78, 24, 14, 3), yellow.main),
  lit(oval(0, -90, 14), yellow.soft, yellow.main, 4),
]
